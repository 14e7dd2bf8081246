/*
 * Checks what players are told at the edge of their universe. Two tests make the object from
 * BorderTouch.xml, gather the text of each NoteSignal, and reach the border by a drag or by
 * clicks. The third asks BorderAdvice directly, in several layers and with different amounts of
 * oxygen.
 */
namespace Quenvell.Tests;

public sealed class BorderTouchTest
{
    [Fact]
    public void Flying_against_the_border_shows_once_what_moves_it()
    {
        using var flown = new FlownGame();
        var reasons = new List<string>();
        flown.Game.Make<SceneObject>("PlayableArea/BorderTouch.xml");
        // Subscribing comes before any movement, as the list only gathers signals fired from then
        // on.
        flown.Game.Get<SignalBus>().Subscribe<NoteSignal>(signal => reasons.Add(signal.Text));

        flown.DragUp();
        flown.Game.Play(1);
        // One second of dragging isn't enough for a note. It comes only in the following 15
        // seconds, in which the centre arrives at Reach, within a tolerance of 1.
        Assert.Empty(reasons);

        flown.Game.Play(15);
        Assert.Equal(FlownGame.Reach, flown.Centre.Length(), 1f);
        Assert.Equal(["Your universe ends here, until a horizon structure widens it"], reasons);
    }

    [Fact]
    public void A_click_beyond_the_border_shows_once_what_moves_it()
    {
        using var flown = new FlownGame();
        var reasons = new List<string>();
        flown.Game.Make<SceneObject>("PlayableArea/BorderTouch.xml");
        flown.Game.Get<SignalBus>().Subscribe<NoteSignal>(signal => reasons.Add(signal.Text));

        Click(0.5f * FlownGame.Reach);
        Assert.Empty(reasons);

        // Half the reach stayed silent, twice the reach is outside. The second click follows 15
        // seconds after the first and still must not add another note.
        Click(2 * FlownGame.Reach);
        Click(2 * FlownGame.Reach);
        Assert.Equal(["Your universe ends here, until a horizon structure widens it"], reasons);

        void Click(float distance)
        {
            flown.Game.Fire(new PlaceClickSignal(distance * Vector3.UnitX, IsGround: true));
            flown.Game.Play(15);
        }
    }

    /// <summary>
    /// The first larger universe costs 100 oxygen here: with 0 all 100 are missing, with 100 it can
    /// be paid. A way to it must be given in both cases, also in layers other than QGP.
    /// </summary>
    [Theory]
    [InlineData(LayerTypeEnum.QGP, 0, "Beyond this line, time hasn't begun yet. 100 oxygen missing for a larger universe")]
    [InlineData(LayerTypeEnum.Atom, 100, "Beyond this line, time hasn't begun yet. You have enough for a larger universe")]
    [InlineData(LayerTypeEnum.Space, 100, "Beyond this line, time hasn't begun yet. You have enough for a larger universe")]
    public void Every_border_leads_to_where_the_universe_grows(LayerTypeEnum layer, int oxygen, string told)
    {
        using var game = new PlayedGame();
        game.Build(StructureTypeEnum.PlayableAreaStructure);
        game.Pay(ResourceTypeEnum.Oxygen, oxygen);
        game.Fire(GameECSViewSignal.For(layer));
        game.Tick(2);
        var (text, way) = game.Get<BorderAdvice>().Find()!.Value;
        Assert.Equal((told, true), (text, way is not null));
    }
}
