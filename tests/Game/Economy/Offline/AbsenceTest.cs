using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>The mill costs nothing and makes one iron per minute, so the iron shows how much time was paid.</summary>
public sealed class AbsenceTest : IDisposable
{
    private readonly ShownInterface _interface = new(new TestBindings(static bind => bind.Given<IProducers>(new Mills(new Mill("mill", 60)))));

    public AbsenceTest() => Game.Tick(3);

    private PlayedGame Game => _interface.Game;

    private double OwnedIron => Game.Owned(Iron);

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void Each_absence_is_paid_once()
    {
        Away(10);
        Assert.Equal(10, OwnedIron);

        // The game was closed without closing the window first.
        Away(0);
        Assert.Equal(10, OwnedIron);

        // The game was closed again before the interface was loaded, so the same absence continues.
        Game.Restart(TimeSpan.FromMinutes(5));
        Game.Tick(10);
        Away(5);
        Assert.Equal(20, OwnedIron);

        // The window was minimised.
        Game.Minimise(TimeSpan.FromMinutes(10));
        Game.Tick(3);
        Assert.Equal(30, OwnedIron);

        // The window was minimised while another scene had replaced the game.
        Game.Do(() => Game.Get<Scenes>().Unload(nameof(SceneTypeEnum.UI)));
        Game.Minimise(TimeSpan.FromMinutes(10));
        Game.Play(15);
        Game.Load(SceneTypeEnum.UI);
        Game.Tick(3);
        Assert.Equal(40, OwnedIron);

        // The window was minimised during a transmission, which pauses the game.
        Game.Fire(new DisplayAdSignal { AdTypeToDisplay = AdTypeEnum.RewardedVideo });
        Game.Tick();
        Game.Minimise(TimeSpan.FromMinutes(10));
        Game.HearOut();
        Assert.Equal(50, OwnedIron);
    }

    [Fact]
    public void A_booster_that_still_runs_counts_for_all_that_was_made()
    {
        Game.Fire(new RegisterTimeSignal { UID = nameof(Boost4), Id = CompletedActionTypeEnum.Boost, Duration = 3600 });
        Away(10);
        Assert.Equal(40, OwnedIron);
    }

    [Fact]
    public void A_clock_that_was_set_back_pays_nothing_and_spoils_nothing()
    {
        Away(-600);
        Assert.Equal(0, OwnedIron);
        Away(10);
        Assert.Equal(10, OwnedIron);
    }

    [Theory]
    [InlineData(119, 1, null)] // Only the cycle that had begun.
    [InlineData(180, 3, "Away time 00:03:00")]
    [InlineData(5 * 3600, 180, "Away time 03:00:00")]
    public void An_absence_of_two_minutes_is_paid_and_told(int seconds, int iron, string? told)
    {
        Away(seconds / 60d);
        Game.Tick(20);
        Assert.Equal((iron, told is not null), (OwnedIron, _interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow)));
        if (told is not null) Assert.Equal(told, _interface.Find<Label>(WindowTypeEnum.OfflineRewardsWindow, "Note").Text);
    }

    [Fact]
    public void A_published_limit_also_holds_at_the_start()
    {
        const string limit = FirebaseRemoteConfigKeys.MinWaitTimeForOfflineReward;
        File.WriteAllText(Path.Combine(Game.Host.Folders.Settings, "remote-configuration.json"), $$"""{ "{{limit}}": 3600 }""");
        Game.Restart(TimeSpan.FromMinutes(10));
        Eventually.True(() =>
        {
            Game.Tick();
            return Game.Get<FirebaseManager>().GetIntValue(limit) == 3600;
        });
        Game.Load(SceneTypeEnum.UI);
        Game.Tick(20);
        Assert.Equal((1, false), (OwnedIron, _interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow))); // Only the cycle that had begun.
    }

    [Fact]
    public void Lessons_are_not_interrupted_by_what_was_paid()
    {
        Game.Restart(TimeSpan.FromMinutes(10));
        Game.Get<TutorialManager>().IsTutorialStarted = true;
        Game.Load(SceneTypeEnum.UI);
        Game.Tick(30);
        Assert.Equal((10, false), (OwnedIron, _interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow)));
    }

    private void Away(double minutes)
    {
        Game.Restart(TimeSpan.FromMinutes(minutes));
        Game.Load(SceneTypeEnum.UI);
        Game.Tick(3);
    }
}
