/*
 * Travels between layers, once with the buttons on the billboard of the singularity and once by a
 * signal towards a layer that doesn't exist yet. Each journey is judged by its
 * WormholeAnimationEndSignal, by the current layer and by what the player can use afterwards. The
 * listeners are set up before the journey, as they must catch its end.
 */
namespace Quenvell.Tests;

public sealed class LayerTravelTest
{
    [Fact]
    public void The_player_travels_there_and_back_by_the_buttons_over_the_singularity()
    {
        using var game = PlayedGame.FromTitle();
        var arrivals = game.Listen<WormholeAnimationEndSignal>();
        var billboard = game.Scene(SceneTypeEnum.UI).Find<Widget>("InitialSingularityBillboard");
        var (up, down) = (billboard.Find<Button>("LayerUpButton"), billboard.Find<Button>("LayerDownButton"));
        game.Play(0.5);
        Assert.False(billboard.Active);
        game.Pay(ResourceTypeEnum.Quark, 1);
        // The billboard stays hidden until this signal. The test fires it itself instead of flying
        // to the singularity.
        game.Fire(new InitialSingularityBillboardDiegeticActivateSignal { State = true });
        game.Play(0.5);
        // QGP is the lowest layer here, so only the way up is offered. In Atom it is the reverse,
        // as Space doesn't exist yet.
        Assert.Equal(("Planck", true, false), (Scale(billboard), up.Active, down.Active));
        Assert.Empty(CanvasCheck.Find(billboard));

        game.Press(up);
        Assert.False(billboard.Active);
        // The press hides the billboard at once, so its return marks the end of the journey.
        game.PlayUntil(() => billboard.ActiveInTree, 200);
        Assert.Equal((LayerTypeEnum.Atom, LayerTypeEnum.Atom), (game.Get<GameECSViewsManager>().CurrentLayerType, Assert.Single(arrivals).CurrentLayer));
        Assert.Equal(("Atom", false, true), (Scale(billboard), up.Active, down.Active));
        // Glare and widening must both be 1 after the arrival, or the journey would leave its
        // traces in the picture.
        Assert.Equal((1, 1), (game.Host.Stage.Main!.Glare, game.Host.Stage.Main.Widening));

        game.Press(down);
        game.PlayUntil(() => billboard.ActiveInTree, 200);
        Assert.Equal(LayerTypeEnum.QGP, game.Get<GameECSViewsManager>().CurrentLayerType);
    }

    [Fact]
    public void A_layer_that_does_not_exist_is_not_travelled_to()
    {
        using var game = PlayedGame.FromTitle();
        var arrivals = game.Listen<WormholeAnimationEndSignal>();
        game.Fire(new WormholeSignal { LayerToSwitch = LayerTypeEnum.Space, IsNextLayer = true });
        game.Play(1);

        // The journey still ends with its signal, but names the layer where the player already
        // was. What waits for this signal is therefore released, and the controls checked below
        // can be used.
        Assert.Equal(LayerTypeEnum.QGP, Assert.Single(arrivals).CurrentLayer);
        var hud = (Widget)game.Scene(SceneTypeEnum.UI).GetInChildren<InGameUIController>()!.Object;
        Assert.True(hud.Interactable);
        Assert.True(hud.Find("Left")!.Active && hud.Find("Right")!.Active);
    }

    private static string Scale(Widget billboard) => billboard.Find<Label>("CurrentScaleLayer").Text;
}
