/*
 * Registers Cinema, a minimal covered scene, in a played game and requests that it be shown and
 * hidden. The tests watch the scene switches, the player holds and the enabled input map, which
 * must return to the game's own in the end. Cinema only keeps the callback that it gets through
 * Listen, so that a test can make the requests itself.
 */
namespace Quenvell.Tests;

public sealed class FeatureScenesTest
{
    [Theory]
    [InlineData(SceneTypeEnum.SplashScreen, true)]
    [InlineData(SceneTypeEnum.GameECS, false)]
    public void Two_requests_make_one_switch_and_the_game_comes_back_also_from_a_scene_that_cannot_load(SceneTypeEnum scene, bool loads)
    {
        using var game = new PlayedGame(new TestBindings(bind =>
        {
            bind.Given(new SceneName(scene));
            bind.SingleAs<Cinema, IFeatureScene>();
        }));
        var switches = game.Listen<LoadingScreenSetupSignal>();
        var holds = game.Get<PlayerHolds>();
        var cinema = game.Get<IEnumerable<IFeatureScene>>().OfType<Cinema>().Single();

        void Ask(bool isShown, int times)
        {
            for (var i = 0; i < times; i++) game.Do(() => cinema.Request(isShown));
        }

        Ask(true, times: 2);
        // The buttons are blocked right after the request, before Play gives the scene time to
        // load.
        Assert.True(holds.IsHeld(PlayerHoldEnum.Buttons));
        game.Play(3);
        // A scene that loads gives (1, true, false) and still holds the buttons; one that cannot
        // load gives (1, false, true), so its hold is gone.
        Assert.Equal((1, loads, !loads), (switches.Count, game.IsLoaded(scene), !holds.IsHeld(PlayerHoldEnum.Buttons)));

        Ask(false, times: 2);
        game.Play(3);
        // Hiding makes a second switch only if the scene was loaded. The empty text means that no
        // hold is left.
        Assert.Equal((loads ? 2 : 1, ""), (switches.Count, $"{holds}"));
        Assert.Equal(game.Get<PlayerActions>().GameMap, game.Get<InputMaps>().Enabled);
        Assert.False(game.IsLoaded(scene) || game.IsLoaded(SceneTypeEnum.LoadingScreen));
        Assert.Equal(loads ? 0 : 1, game.Log.TakeErrors().Count);
    }

    [Fact]
    public void A_scene_keeps_the_input_when_an_earlier_one_ends()
    {
        using var game = new PlayedGame(new TestBindings(bind =>
        {
            bind.Given(new SceneName(SceneTypeEnum.SplashScreen));
            bind.SingleAs<Cinema, IFeatureScene>();
        }));
        var cinema = game.Get<IEnumerable<IFeatureScene>>().OfType<Cinema>().Single();
        var actions = game.Get<PlayerActions>();
        game.Do(() => cinema.Request(true));
        game.Fire(new PhysicsTableSceneSignal { State = true });
        game.Play(5);
        // Cinema ends while the physics table is in use, and must not give the input back to the
        // game map.
        game.Do(() => cinema.Request(false));
        game.Play(5);
        Assert.Same(actions.PhysicsTableMap, game.Get<InputMaps>().Enabled);
        game.Fire(new PhysicsTableSceneSignal { State = false });
        game.Play(5);
        Assert.Same(actions.GameMap, game.Get<InputMaps>().Enabled);
    }

    /// <summary>
    /// Wraps the enum value in a type of its own, so that the container can pass it to Cinema.
    /// </summary>
    private sealed record SceneName(SceneTypeEnum Type);

    private sealed class Cinema(SceneName scene, SceneSwitcher scenes, PlayerHolds holds, SignalBus signalBus)
        : CoveredScene(scene.Type, InputMapEnum.UI, scenes, holds, signalBus)
    {
        /// <summary>
        /// Null until Listen is called, so a test cannot make a request before that.
        /// </summary>
        public Action<bool> Request { get; private set; } = null!;

        public override void Listen(Action<bool> request) => Request = request;
    }
}
