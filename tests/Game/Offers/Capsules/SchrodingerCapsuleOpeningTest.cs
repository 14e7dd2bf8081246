/*
 * Plays the opening of capsules on its own scene, from the button in the menu to the return to the
 * game. Enter pays the capsules and presses that button, Knock and Tap press the background, and
 * Known and Owned count what has been paid. The tests compare these counts before, during and
 * after the opening, because a capsule and its content must change hands together. Two tests go
 * without the scene's button and use the signals or the manager directly.
 */
namespace Quenvell.Tests;

public sealed class SchrodingerCapsuleOpeningTest
{
    private const ResourceTypeEnum Capsule = ResourceTypeEnum.SchrodingerCapsuleBlueprint;

    [Fact]
    public void Three_knocks_let_everything_out_and_the_next_capsule_follows()
    {
        using var game = Enter(capsules: 2);
        // Complaints about BackgroundButton are let through; a fault of any other widget fails the
        // test.
        Assert.DoesNotContain(
            CanvasCheck.Find(Find<Widget>(game, "SchrodingerCapsuleOpeningUI")),
            static fault => !fault.StartsWith("BackgroundButton", StringComparison.Ordinal));
        Knock(game, 2);
        // Two knocks change nothing yet. The third takes the capsule and pays its content in one
        // step, before the player has seen any of the rewards.
        Assert.Equal((2, 0), (game.Owned(Capsule), Known(game)));
        Knock(game, 1);
        Assert.Equal((1, 1), (game.Owned(Capsule), Known(game)));

        game.Play(2);
        // Owned counts kinds and not amounts: one blueprint and two resources make 3. The label
        // counts the rewards that are still to be looked at, so it falls to 1 after two taps, and
        // the blueprint comes last.
        Assert.Equal((3, "3"), (Owned(game), Find<Label>(game, "CountLabel").Text));
        Tap(game, 1);
        Tap(game, 1);
        Assert.Equal("1", Find<Label>(game, "CountLabel").Text);
        Assert.Equal("Blueprint:\nHydrogen sulfide", Find<Label>(game, "RewardInfoLabel").Text);
        Tap(game, 1);
        // The tap on the last reward leads to the second capsule, which waits for its own three
        // knocks.
        Assert.Equal(SchrodingerCapsuleOpeningAnimationStateTypeEnum.TapToOpen, StateOf(game));

        Knock(game, 3);
        game.Play(2);
        for (var i = 0; i < 3; i++) Tap(game, 1);
        // With no capsule left, the last tap unloads the scene and the menu loses its button.
        Assert.Equal((0, false), (game.Owned(Capsule), game.IsLoaded(SceneTypeEnum.SchrodingerCapsuleOpening)));
        Assert.True(game.IsPlayable());
        Assert.False(game.Scene(SceneTypeEnum.UI).Find("CapsuleButton")!.Active);
        Assert.Equal("", string.Join("\n", game.Log.Warnings));
    }

    /// <summary>If the player leaves, they must have either the capsule or its whole content, now and after a restart.</summary>
    [Theory]
    [InlineData(2, 0, 1)]
    [InlineData(3, 0, 0)]
    [InlineData(3, 0.5, 0)]
    [InlineData(3, 1.5, 0)]
    public void The_player_may_leave_at_any_moment(int knocks, double seconds, int capsulesLeft)
    {
        using var game = Enter(capsules: 1);
        Knock(game, knocks);
        // The times pick different moments after the last knock: at once, during the burst, and
        // later among the rewards.
        game.Play(seconds);
        game.Press(Find<Button>(game, "ReturnButton"));
        game.Play(0.5);
        Assert.True(game.IsPlayable());
        Check();
        game.Restart();
        Check();

        // Two knocks must leave (1, 0, false), a capsule and nothing else; three must leave (0, 1,
        // true), no capsule but a blueprint and resources. The same check after the restart shows
        // that the save agrees.
        void Check() => Assert.Equal((capsulesLeft, 1 - capsulesLeft, capsulesLeft == 0), (game.Owned(Capsule), Known(game), Owned(game) > 0));
    }

    [Fact]
    public void Fast_taps_skip_neither_knocks_nor_rewards()
    {
        using var game = Enter(capsules: 1);
        // Four taps without any time between them are more than the three knocks needed, yet the
        // capsule stays closed, since the first animation is still running.
        for (var i = 0; i < 4; i++) Tap(game, 0);
        Assert.Equal((SchrodingerCapsuleOpeningAnimationStateTypeEnum.TapAnimation, 1), (StateOf(game), game.Owned(Capsule)));

        // Neither do clicks while the glass bursts.
        Knock(game, 2);
        // These five taps fall into the half second after the last knock. All three rewards must
        // still be waiting afterwards.
        for (var i = 0; i < 5; i++) Tap(game, 0.1);
        game.Play(1);
        Assert.Equal("3", Find<Label>(game, "CountLabel").Text);
    }

    [Fact]
    public void Without_a_capsule_nothing_is_paid_and_the_game_comes_back()
    {
        using var game = Shown();
        game.Fire(new OpenSchrodingerCapsuleSignal());
        game.Tick(3);
        Assert.False(game.IsLoaded(SceneTypeEnum.SchrodingerCapsuleOpening));

        // The signal is fired without a capsule.
        game.Fire(new SchrodingerCapsuleSceneSignal { State = true });
        game.Play(1);
        Assert.False(game.IsLoaded(SceneTypeEnum.SchrodingerCapsuleOpening));
        Assert.True(game.IsPlayable());
        // The content is drawn but must not be paid, as there is no capsule to give for it.
        Assert.False(game.Get<SchrodingerCapsuleManager>().TryOpen(Capsule, game.Get<SchrodingerCapsuleDrops>().Draw(Capsule)));
        Assert.Equal((0, 0), (Owned(game), Known(game)));
    }

    [Fact]
    public void Leaving_while_the_scene_still_comes_leaves_no_trace()
    {
        using var game = Shown();
        game.Pay(Capsule, 1);
        game.Tick(2);
        game.Press(game.Scene(SceneTypeEnum.UI).Find<Button>("CapsuleButton"));
        // Both signals arrive before the scene has had a tick to load. The second one finds
        // nothing left to close and must not harm the game.
        game.Fire(new SchrodingerCapsuleSceneSignal { State = false });
        game.Fire(new SchrodingerCapsuleSceneSignal { State = false });
        game.Play(1);
        Assert.True(game.IsPlayable());
        Assert.Equal(1, game.Owned(Capsule));
    }

    [Fact]
    public void An_opened_capsule_counts_for_missions()
    {
        using var game = MissionVerbs.WithMissions(new MissionSO { MissionTypeEnum = MissionTypeEnum.OpenSchrodingerBox, TargetMissionValue = 2 });
        game.Pay(Capsule, 2);
        // The manager is called directly, so the mission counts opened capsules without the scene
        // being shown.
        for (var i = 0; i < 2; i++) game.Do(() => game.Get<SchrodingerCapsuleManager>().TryOpen(Capsule, game.Get<SchrodingerCapsuleDrops>().Draw(Capsule)));
        Assert.Equal(2, game.Progress());
    }

    private static PlayedGame Shown() => PlayedGame.FromTitle();

    private static PlayedGame Enter(int capsules)
    {
        var game = Shown();
        Enter(game, capsules);
        return game;
    }

    private static void Enter(PlayedGame game, int capsules)
    {
        game.Pay(Capsule, capsules);
        game.Play(0.5); // The menu makes room for the button.
        var button = game.Scene(SceneTypeEnum.UI).Find<Button>("CapsuleButton");
        Assert.Equal($"{capsules}", button.Find<Label>("CountLabel").Text);
        game.Press(button);
        game.Play(1);
    }

    private static T Find<T>(PlayedGame game, string name) where T : SceneObject => game.Scene(SceneTypeEnum.SchrodingerCapsuleOpening).Find<T>(name);

    /// <summary>
    /// The controller sits on the parent of the capsule, so the search goes one step up.
    /// </summary>
    private static SchrodingerCapsuleOpeningAnimationStateTypeEnum StateOf(PlayedGame game) =>
        Find<SceneObject>(game, "Capsule").Parent!.Get<SchrodingerCapsuleOpeningController>()!.State;

    /// <summary>
    /// A quarter of a second lets the animation of one knock end, so that the next tap counts. Tap
    /// with 0 seconds is the way to test taps that come too early.
    /// </summary>
    private static void Knock(PlayedGame game, int times)
    {
        for (var i = 0; i < times; i++) Tap(game, 0.25);
    }

    private static void Tap(PlayedGame game, double seconds)
    {
        game.Press(Find<Button>(game, "BackgroundButton"));
        game.Play(seconds);
    }

    private static int Known(PlayedGame game) => game.Get<BlueprintManager>().GetAllUnlockedBlueprints().Count();

    /// <summary>Number of resources and blueprints that a capsule has brought.</summary>
    private static int Owned(PlayedGame game) =>
        game.Get<SchrodingerCapsuleResourceRewardSO>().AvailableResourceRewards.Count(entry => game.Owned(entry.ResourceType) > 0) + Known(game);
}
