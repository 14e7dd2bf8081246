using System.Collections.Immutable;
using Microsoft.Extensions.Logging.Abstractions;
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class GravitonAbsenceTest : IDisposable
{
    private readonly RecordedDisk _disk = new(ImmutableDictionary<string, byte[]>.Empty);
    private readonly ShownInterface _interface;
    private HotSpotData _field = null!;

    public GravitonAbsenceTest()
    {
        _interface = new ShownInterface(new TestBindings(bind => bind.Given<ISaveFiles>(_disk)));
        Game.Tick();
    }

    private PlayedGame Game => _interface.Game;

    private Button Back => (Button)Game.Scene(SceneTypeEnum.UI).Find("ReportButton")!;

    private GravitonData Graviton => Game.Get<GravitonManager>().GetGravitonDataByParentGUID(_field.OwnerUID)!;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void A_string_brings_home_what_was_gathered_and_a_video_doubles_it()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        Game.Pay(Quark, 10_000); // So that the gains don't make any upgrade affordable.
        Game.Do(() => Game.Get<LockedFeaturesManager>().ChangeFeatureLockState(UITypeEnum.ExpeditionsWindowButton, false)); // So that no crew waits for work.
        Away();

        // Forty cycles of twenty, and a quarter of that during an absence.
        Assert.Equal(10_200, Game.Owned(Quark));
        Assert.DoesNotContain(Hydrogen, Game.Get<ResourcesMediator>().GetPlayerDiscoveredResources());

        _interface.Press(Find<Widget>("AdButton"));
        Game.HearOut();
        Game.Play(5);
        Assert.Equal((10_400, false), (Game.Owned(Quark), _interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow)));
    }

    [Fact]
    public void Without_a_string_it_lies_in_the_storage_and_there_is_nothing_to_double()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: false);
        Graviton.ResourcesInStorage[Nucleon] = 15;
        Away();
        Assert.Equal((200, 15, 0), (Graviton.ResourcesInStorage[Quark], Graviton.ResourcesInStorage[Nucleon], Game.Owned(Quark)));
        Assert.Equal(("Ok", false), (Find<Widget>("Button").Find<Label>("Text").Text, Find<Widget>("AdButton").Active));
    }

    [Theory]
    [InlineData(false, 0, HotSpotFieldStateEnum.DeliveryResources, 10, 0)]
    // The string has fed the field again each time, and there can't be more nucleons than quarks.
    [InlineData(true, 9, HotSpotFieldStateEnum.CollectProducts, 0, 10)]
    public void A_gluon_field_has_given_away_what_it_had_made_unless_a_string_feeds_it(
        bool hasString, int left, HotSpotFieldStateEnum state, int quarks, int nucleons)
    {
        Build(HotSpotFieldTypeEnum.Magnetic, hasString);
        _field.FieldState = HotSpotFieldStateEnum.CollectProducts;
        _field.ParticlesRemainToCollect = 9;
        Game.Get<GenericFieldsManager>().SaveFieldsForce();
        Game.Pay(Quark, 10);
        Away();

        Assert.Equal((quarks, nucleons), (Game.Owned(Quark), Game.Owned(Nucleon)));
        _field = Game.Get<GenericFieldsManager>().GetHotSpotDataByGUID(_field.OwnerUID).HotSpot!;
        Assert.Equal((left, state), (_field.ParticlesRemainToCollect, _field.FieldState));
    }

    [Fact]
    public void A_graviton_without_a_string_costs_the_others_nothing_and_the_report_stays_open_after_the_doubling()
    {
        Build(HotSpotFieldTypeEnum.Magnetic, hasString: false);
        Graviton.ResourcesInStorage[Nucleon] = 15;
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        Away();

        _interface.Press(Find<Widget>("AdButton"));
        Game.HearOut();
        Game.Play(5);
        Assert.Equal((400, true), (Game.Owned(Quark), _interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow)));
        Assert.Contains("+400", Find<Widget>("Sum").GetAllInChildren<ResourceCell>().First().Object.Find<Label>("Text").Text);
        Assert.False(Find<Widget>("AdButton").Active);
        _interface.Press(Find<Widget>("Button"));
        Game.Play(1);
        Assert.Equal((400, false), (Game.Owned(Quark), _interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow)));
    }

    [Theory]
    [InlineData(false, 200)]
    [InlineData(true, 400)]
    public void Setting_out_from_the_report_takes_everything_and_closes_it(bool hasDoubled, int quarks)
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        Game.Build(StructureTypeEnum.HealingStructure);
        Game.Fire(new ChangePlayerHealthSignal { HealthValue = -70 });
        Away();
        var travels = Game.Listen<WormholeSignal>();
        if (hasDoubled)
        {
            _interface.Press(Find<Widget>("AdButton"));
            Game.HearOut();
        }

        _interface.Press(Find<Widget>("Ready").Find<Button>("GoButton"));
        Game.Play(2);
        Assert.Equal((quarks, 1, false), (Game.Owned(Quark), travels.Count, _interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow)));
    }

    [Fact]
    public void A_player_who_left_the_report_for_an_upgrade_can_come_back_and_double_the_gains()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        Away();
        _interface.Press(Find<Widget>("Ready").Find<Button>("GoButton"));
        Game.Play(2);
        Assert.True(_interface.IsOpen(WindowTypeEnum.UpgradesWindow));
        Game.Fire(new CloseAllWindowsSignal());
        Game.Play(1);

        // Another doubled reward meanwhile doesn't use up this offer.
        Game.Fire(new DisplayAdSignal { AdTypeToDisplay = AdTypeEnum.RewardedVideo, AdRequester = AdRequesterEnum.MissionReward });
        Game.HearOut();

        var back = (Button)Game.Scene(SceneTypeEnum.UI).Find("ReportButton")!;
        _interface.Press(back);
        Game.Play(1);
        _interface.Press(Find<Widget>("AdButton"));
        Game.HearOut();
        Game.Play(1);
        Assert.Equal((400, false, false), (Game.Owned(Quark), Find<Widget>("AdButton").Active, back.Active));
    }

    [Fact]
    public void An_upgrade_within_reach_stays_in_the_report_while_the_player_can_pay_for_it()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        Away();
        var upgrades = Game.Get<NextUpgrade>();
        var reached = upgrades.FindReached();
        Assert.NotNull(reached);
        Game.Pay(Quark, 1_000);
        Assert.Equal(reached, upgrades.FindReached());
        Game.Pay(Quark, -Game.Owned(Quark));
        Assert.Null(upgrades.FindReached());
    }

    [Fact]
    public void The_report_waits_behind_its_button_however_the_player_leaves_it()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        Away();
        var back = (Button)Game.Scene(SceneTypeEnum.UI).Find("ReportButton")!;
        foreach (var leave in (Action[])[() => _interface.Type(Key.Escape), PressButton, PressButton])
        {
            leave();
            Game.Play(2);
            Assert.Equal((200, true, false), (Game.Owned(Quark), back.Active, _interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow)));
            _interface.Press(back);
            Game.Play(1);
        }

        void PressButton() => _interface.Press(Find<Widget>("Button"));
    }

    [Fact]
    public void A_short_break_does_not_replace_the_offer_to_double_the_gains_of_the_night()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        Away();
        _interface.Type(Key.Escape);
        Game.Minimise(TimeSpan.FromMinutes(10));
        Game.Tick(20);
        var owned = Game.Owned(Quark);
        _interface.Press(Find<Widget>("AdButton"));
        Game.HearOut();
        Game.Play(1);
        Assert.Equal(owned + 200, Game.Owned(Quark));
    }

    [Fact]
    public void After_a_restart_the_report_and_its_offer_are_as_the_player_left_them()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        Away();
        Away(minutes: 1); // The game was closed before the player had read the report.
        Game.Play(2);
        Assert.True(_interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow));
        Assert.Contains("+200", Find<Widget>("Sum").GetAllInChildren<ResourceCell>().First().Object.Find<Label>("Text").Text);
        _interface.Type(Key.Escape);
        Game.Play(1);

        Away(minutes: 3);
        Assert.False(_interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow));
        var owned = Game.Owned(Quark);
        _interface.Press(Back);
        Game.Play(2);
        _interface.Press(Find<Widget>("AdButton"));
        Game.HearOut();
        Game.Play(1);
        Assert.Equal(owned + 200, Game.Owned(Quark));

        _interface.Type(Key.Escape);
        Away(minutes: 1);
        _interface.Press(Back);
        Game.Play(1);
        Assert.False(Find<Widget>("AdButton").Active);
    }

    [Fact]
    public void Whenever_the_game_dies_the_gains_are_paid_and_doubled_exactly_once()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        Game.Get<SaveManager>().SaveNow();
        _disk.Forget();
        Away();
        Game.Get<SaveManager>().Flush();
        _interface.Press(Find<Widget>("AdButton"));
        Game.HearOut();
        Game.Play(1);
        Game.Get<SaveManager>().Flush();
        var states = _disk.States.Select(CountOn).ToList();
        Assert.Subset(new HashSet<(double, bool)> { (0, false), (200, true), (400, false) }, states.ToHashSet()); // A busy disk may leave out states.
        Assert.Equal((400, false), states[^1]);
    }

    [Fact]
    public void The_gains_of_the_night_are_doubled_only_once_if_the_player_is_away_again_before_they_come_back_to_the_report()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        Game.Pay(ResourceTypeEnum.SchrodingerCapsuleBlueprint, 1);
        Away();
        _interface.Press(Find<Widget>("Headline").Find<Button>("GoButton"));
        Game.Play(2);
        Game.Minimise(TimeSpan.FromMinutes(30));
        Game.Play(1);
        Game.Fire(new SchrodingerCapsuleSceneSignal { State = false });
        Game.Play(2);
        _interface.Type(Key.Escape);
        Game.Play(2); // The first report follows the second one.
        _interface.Press(Find<Widget>("AdButton"));
        Game.HearOut();
        Game.Play(1);
        Assert.Equal(200 + 100 + 200, Game.Owned(Quark));
    }

    [Fact]
    public void Only_one_report_begins_with_what_the_player_was_promised()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        _interface.Signal(new BeginExpeditionSignal
        {
            ExpeditionGroup = ExpeditionGroupTypeEnum.ResourcesExpeditions, ExpeditionType = ExpeditionTypeEnum.ExploreAtomLayer, ExpeditionTime = 0.5f,
        });
        _interface.Open(WindowTypeEnum.GameSettingsWindow);
        var captions = new List<string>();
        foreach (var minutes in (int[])[60, 1, 60]) // After a minute, the player still has the first report.
        {
            Away(minutes);
            captions.Add(Find<Widget>("Headline").Find<Label>("Caption").Text);
        }

        Assert.Equal(["AS PROMISED", "AS PROMISED", "BACK HOME"], captions);
    }

    [Fact]
    public void A_string_that_kept_the_stock_full_is_paid_once()
    {
        Build(HotSpotFieldTypeEnum.Magnetic, hasString: true);
        Game.Pay(Quark, 1000);
        var field = Game.Get<GenericFieldsManager>().GetMagneticFieldDataByGUID(_field.OwnerUID)!;
        Game.Do(() =>
        {
            field.FullStorages = 4;
            Game.Get<OfflineManager>().SimulateOffline(4200);
            Assert.Equal((1000, 4), (Game.Owned(Quark) + Game.Owned(Nucleon), field.FullStorages));
        });
    }

    [Fact]
    public void A_video_doubles_what_came_in_and_not_what_was_used_up()
    {
        Build(HotSpotFieldTypeEnum.Magnetic, hasString: true);
        Game.Pay(Quark, 1000);
        Away();
        var (quarks, nucleons) = (Game.Owned(Quark), Game.Owned(Nucleon));
        Assert.True(quarks < 1000 && nucleons > 0);
        _interface.Press(Find<Widget>("AdButton"));
        Game.HearOut();
        Game.Play(5);
        Assert.Equal((quarks, 2 * nucleons), (Game.Owned(Quark), Game.Owned(Nucleon)));
        Assert.Contains(
            Find<Widget>("Balances").GetAllInChildren<IconTextBox>(),
            balance => balance.Object.Find<Label>("Text").Text.Contains($"+{2 * nucleons}<", StringComparison.Ordinal));
    }

    private T Find<T>(string name) where T : SceneObject => _interface.Find<T>(WindowTypeEnum.OfflineRewardsWindow, name);

    private void Build(HotSpotFieldTypeEnum type, bool hasString)
    {
        _field = Game.FindField(type);
        if (hasString) Game.Automate(_field);
        else Game.PutGraviton(_field);
    }

    private static (double Quarks, bool CanDouble) CountOn(ImmutableDictionary<string, byte[]> files)
    {
        var store = new SaveStore(new RecordedDisk(files), new SaveSettings(), TimeProvider.System, NullLogger<SaveStore>.Instance);
        return (
            Read<Dictionary<ResourceTypeEnum, double>>("ResourcesManager_resourcesDictionary")?.GetValueOrDefault(Quark) ?? 0,
            Read<AbsenceData>("LatestReport_data") is { Doubling.Count: > 0 });

        T? Read<T>(string key) => store.TryGet("Player", key, typeof(T), out var value) ? (T?)value : default;
    }

    /// <summary>Otherwise the report would contain it.</summary>
    private void SpendTodaysReward()
    {
        var rewards = Game.Get<DailyRewardsManager>();
        if (rewards.IsRewardClaimed) return;
        Game.Do(() => rewards.ClaimDailyRewards(1));
        Game.Pay(Quark, -rewards.GetRewards(rewards.GetCurrentDailyRewardDay)[Quark]);
    }

    private void Away(int minutes = 60)
    {
        Game.Tick();
        Game.Restart(TimeSpan.FromMinutes(minutes));
        SpendTodaysReward();
        Game.Load(SceneTypeEnum.UI);
        Game.Tick(20);
    }
}
