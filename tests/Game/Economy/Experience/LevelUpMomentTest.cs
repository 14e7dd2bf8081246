namespace Quenvell.Tests;

public sealed class LevelUpMomentTest
{
    [Fact]
    public void Who_closes_the_game_before_he_has_seen_his_new_level_sees_it_when_he_comes_back()
    {
        using var shown = new ShownInterface();
        shown.Game.Fire(new ExperienceSignal { Experience = 100 });
        Assert.Equal((true, false), (IsSeenAfterRestart(), IsSeenAfterRestart()));

        bool IsSeenAfterRestart()
        {
            shown.Restart();
            shown.Game.Play(2);
            return shown.Game.Scene(SceneTypeEnum.UI).Find("LevelUp")!.Active;
        }
    }

    [Fact]
    public void A_new_level_is_shown_for_a_moment_and_does_not_outlast_a_hidden_hud()
    {
        using var shown = new ShownInterface();
        var (game, level) = (shown.Game, shown.Game.Scene(SceneTypeEnum.UI).Find("LevelUp")!);
        var confetti = new List<Vector2>();
        game.Get<SignalBus>().Subscribe<UIFXPlayParticleSignal>(burst => confetti.Add(((Widget)burst.EmitterRect!).ScreenBox.Centre), level.Lifetime);
        Gain();
        Assert.True(level.Active);
        Assert.Equal(((Widget)level).ScreenBox.Centre, Assert.Single(confetti));
        Hide(true);
        Hide(false);
        Assert.False(level.Active);

        // One that comes meanwhile waits for the player's eye.
        Hide(true);
        Gain();
        Assert.False(level.Active);
        Hide(false);
        Assert.True(level.Active);
        game.Play(3);
        Assert.False(level.Active);

        // A window that opens over it before it was read lets it come again.
        Gain();
        shown.Open(WindowTypeEnum.UpgradesWindow);
        Assert.False(level.Active);
        game.Play(3);
        Assert.False(level.Active);
        shown.Signal(new CloseAllWindowsSignal());
        game.Play(0.5);
        Assert.True(level.Active);

        void Gain()
        {
            game.Fire(new ExperienceSignal { Experience = 3000 });
            game.Play(2);
        }

        void Hide(bool isHidden)
        {
            game.Fire(new ToggleInGameUISignal { IsEnabled = !isHidden });
            game.Play(0.2);
        }
    }
}
