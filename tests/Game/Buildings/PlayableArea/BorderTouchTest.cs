namespace Quenvell.Tests;

public sealed class BorderTouchTest
{
    [Fact]
    public void Flying_against_the_border_shows_once_what_moves_it()
    {
        using var flown = new FlownGame();
        var reasons = new List<string>();
        flown.Game.Make<SceneObject>("PlayableArea/BorderTouch.xml");
        flown.Game.Get<SignalBus>().Subscribe<NoteSignal>(signal => reasons.Add(signal.Text));

        flown.DragUp();
        flown.Game.Play(1);
        Assert.Empty(reasons);

        flown.Game.Play(15);
        Assert.Equal(FlownGame.Reach, flown.Centre.Length(), 1f);
        Assert.Equal(["Your universe ends here, until a horizon structure widens it"], reasons);
    }
}
