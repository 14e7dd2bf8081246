namespace Quenvell.Tests;

public sealed class LevelUpMomentTest
{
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
