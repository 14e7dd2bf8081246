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
    [InlineData(120, false)]
    [InlineData(600, true)]
    public void Short_absences_are_paid_but_not_worth_a_window(double seconds, bool isTold)
    {
        // What has waited in the world for a while isn't news.
        var field = Game.FindField(HotSpotFieldTypeEnum.Gravity);
        field.IsTachyonSpawned = true;
        Game.Do(Game.Get<GenericFieldsManager>().SaveFieldsForce);
        Game.PutGraviton(field);
        var graviton = Game.Get<GravitonManager>().GravitonDataList[^1];
        Game.Fire(new GravitonStorageCollectSignal { GravitonUID = graviton.UID, ResourcesToStorage = new() { [Quark] = graviton.StorageCapacity } });
        Away(seconds / 60);
        Game.Tick(20);
        Assert.Equal((seconds / 60, isTold), (OwnedIron, _interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow)));
    }

    [Fact]
    public void The_window_waits_while_nothing_could_be_pressed_in_it()
    {
        var scene = Game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Buttons);
        Game.Minimise(TimeSpan.FromMinutes(10));
        Game.Tick(20);
        Assert.False(_interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow));
        scene.End();
        Game.Tick(20);
        Assert.True(_interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow));
    }

    [Fact]
    public void No_balance_runs_down_before_the_player_has_claimed_what_came_in()
    {
        Game.Pay(Quark, 900);
        Away(10);
        Game.Tick(20);
        Game.Pay(Quark, 50);
        Game.Play(3);
        Game.Pay(Quark, -350);
        Game.Play(3);
        Assert.Equal("950", Shown());
        Game.Fire(WindowSignal.Close(WindowTypeEnum.OfflineRewardsWindow));
        Game.Play(3);
        Assert.Equal("600", Shown());

        string Shown() => Game.Get<HudBalances>().Find(Quark)!.Find<Label>("ResourceText").Text;
    }

    [Fact]
    public void The_report_adds_up_to_what_the_wallet_has_gained()
    {
        var recipe = Game.Get<BlueprintMediator>().GetBlueprintSO(BlueprintTypeEnum.Carbon12)!;
        Game.Build(StructureTypeEnum.HadronColliderStructure);
        Game.Fire(new BlueprintUnlockSignal(recipe.Type));
        Game.Pay(recipe.Requirements);
        Game.Tick();
        Game.Do(() => Assert.True(Game.Get<HadronColliderManager>().TryStart(recipe)));
        Away(6000);
        Game.Tick(20);
        _interface.Press(_interface.Find<Widget>(WindowTypeEnum.OfflineRewardsWindow, "Sum").Find<Label>("Note"));
        var balances = _interface.Find<Widget>(WindowTypeEnum.OfflineRewardsWindow, "Balances").GetAllInChildren<IconTextBox>()
            .Where(static balance => balance.Object.ActiveInTree).ToDictionary(
                static balance => balance.ResourceType, static balance => balance.Object.Find<Label>("Text").Text);
        Assert.Equal([Iron, Carbon12], balances.Keys);
        Assert.All(balances, balance => Assert.Contains($"+{Game.Owned(balance.Key)}<", balance.Value, StringComparison.Ordinal));
    }

    [Fact]
    public void The_sum_shows_rare_gains_and_then_the_largest()
    {
        _interface.Signal(new OpenOfflineRewardsWindowSignal(new AbsenceReport(new AbsenceData
        {
            Made = new() { [AbsenceReport.Gravitons] = new() { [Helium] = 60, [Carbon] = 600, [Quark] = 300, [StarCore] = 2, [Nickel] = 800, [Oxygen] = 700 } },
        })));
        Assert.Equal(
            [StarCore, Nickel, Oxygen, Carbon, Quark],
            _interface.Find<Widget>(WindowTypeEnum.OfflineRewardsWindow, "Sum").GetAllInChildren<IconTextBox>()
                .Where(static gain => gain.Object.ActiveInTree).Select(static gain => gain.ResourceType));
    }

    [Fact]
    public void A_player_who_goes_on_from_the_news_to_a_quest_is_not_held_back_by_the_report()
    {
        Game.Pay(SchrodingerCapsuleBlueprint, 1);
        _interface.Signal(new BeginExpeditionSignal
        {
            ExpeditionGroup = ExpeditionGroupTypeEnum.ResourcesExpeditions, ExpeditionType = ExpeditionTypeEnum.ExploreAtomLayer, ExpeditionTime = 0.5f,
        });
        Away(60);
        Game.Tick(20);
        _interface.Press(_interface.Find<Widget>(WindowTypeEnum.OfflineRewardsWindow, "Headline").Find<Button>("GoButton"));
        Game.Play(2);
        Assert.True(_interface.IsOpen(WindowTypeEnum.ExpeditionWindow));
        Game.Fire(new CloseAllWindowsSignal());
        Game.Fire(WindowSignal.Open(WindowTypeEnum.QuestWindow));
        Game.Play(1);
        Game.Fire(new CloseAllWindowsSignal()); // "Go there" does this before the journey.
        Game.Play(2);
        Assert.Equal(
            (false, true), (_interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow), Game.Scene(SceneTypeEnum.UI).Find("ReportButton")!.Active));
    }

    [Fact]
    public void Capsules_are_opened_without_losing_the_report_or_the_reward_of_the_day()
    {
        Game.Pay(SchrodingerCapsuleBlueprint, 1);
        Away(10);
        Game.Tick(20);
        _interface.Press(_interface.Find<Widget>(WindowTypeEnum.OfflineRewardsWindow, "Headline").Find<Button>("GoButton"));
        Game.Play(2);
        Assert.Equal((true, false), (Game.IsLoaded(SceneTypeEnum.SchrodingerCapsuleOpening), IsTold()));
        Game.Fire(new SchrodingerCapsuleSceneSignal { State = false });
        Game.Play(1);
        Assert.Equal((false, true), (Game.IsLoaded(SceneTypeEnum.SchrodingerCapsuleOpening), IsTold()));
        Assert.False(Game.Get<DailyRewardsManager>().IsRewardClaimed);

        bool IsTold() => _interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow);
    }

    [Theory]
    [InlineData(false, 100)]
    [InlineData(true, 200)]
    public void The_reward_of_the_day_comes_with_the_gains(bool isDoubled, int quarks)
    {
        Away(10);
        Game.Tick(20);
        Assert.Equal("Today: 100 quarks", _interface.Find<Widget>(WindowTypeEnum.OfflineRewardsWindow, "TodaysReward").Find<Label>("Name").Text);
        _interface.Press(_interface.Find<Widget>(WindowTypeEnum.OfflineRewardsWindow, isDoubled ? "AdButton" : "Button"));
        if (isDoubled) Game.HearOut();
        Game.Play(1);
        Assert.Equal((quarks, true), (Game.Owned(Quark), Game.Get<DailyRewardsManager>().IsRewardClaimed));
        Assert.Equal(!isDoubled, Game.Get<RewardDoubling>().IsOffered);
        Game.LetPass(TimeSpan.FromMinutes(30));
        Assert.True(Game.Get<RewardDoubling>().IsOffered);
    }

    [Theory]
    [InlineData("Button")]
    [InlineData("CloseButton")]
    public void The_reward_for_a_whole_week_is_handed_over_after_the_report(string answer)
    {
        var rewards = Game.Get<DailyRewardsManager>();
        while (rewards.GetCurrentDailyRewardDay < 6) Game.Do(rewards.SkipDay);
        Game.Do(() => rewards.ClaimDailyRewards(1));
        Away(24 * 60);
        Game.Tick(20);
        _interface.Press(_interface.Find<Button>(WindowTypeEnum.OfflineRewardsWindow, "Button"));
        Game.Play(2);
        Assert.Equal((true, 0), (_interface.IsOpen(WindowTypeEnum.DailyRewardsWindow), Game.Owned(Tachyon)));
        _interface.Press(_interface.Find<Button>(WindowTypeEnum.DailyRewardsWindow, answer));
        Game.Play(1);
        Assert.Equal((10, 1), (Game.Owned(Tachyon), Game.Owned(Boost10)));
    }

    [Fact]
    public void Lessons_are_not_interrupted_by_what_was_paid()
    {
        Game.Restart(TimeSpan.FromMinutes(10));
        var scene = Game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Buttons);
        Game.Load(SceneTypeEnum.UI);
        Game.Tick(30);
        Game.Get<TutorialManager>().IsTutorialStarted = true; // The lesson begins while the window is still waiting.
        scene.End();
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
