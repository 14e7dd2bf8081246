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

    private GravitonData Graviton => Game.Get<GravitonManager>().GetGravitonDataByParentGUID(_field.OwnerUID)!;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void A_string_brings_home_what_was_gathered_and_a_video_doubles_it()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        Away();

        // Forty cycles of twenty, and a quarter of that during an absence.
        Assert.Equal(200, Game.Owned(Quark));
        Assert.DoesNotContain(Hydrogen, Game.Get<ResourcesMediator>().GetPlayerDiscoveredResources());

        _interface.Press(Find<Widget>("AdButton"));
        Game.HearOut();
        Game.Play(5);
        Assert.Equal((400, false), (Game.Owned(Quark), _interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow)));
    }

    [Fact]
    public void Each_report_waits_until_the_last_one_is_closed_and_doubles_its_own_gains()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: true);
        Away();
        Game.Minimise(TimeSpan.FromMinutes(10));
        Game.Tick(20);
        Assert.Equal((230, "Away time 01:00:00"), (Game.Owned(Quark), Find<Label>("Note").Text));

        foreach (var quarks in (int[])[430, 460])
        {
            Game.Play(2);
            _interface.Press(Find<Widget>("AdButton"));
            Game.HearOut();
            Assert.Equal(quarks, Game.Owned(Quark));
        }
    }

    [Fact]
    public void Without_a_string_it_lies_in_the_storage_and_there_is_nothing_to_double()
    {
        Build(HotSpotFieldTypeEnum.Gravity, hasString: false);
        Graviton.ResourcesInStorage[Nucleon] = 15;
        Away();
        Assert.Equal((15, 15, 0), (Graviton.ResourcesInStorage[Quark], Graviton.ResourcesInStorage[Nucleon], Game.Owned(Quark)));
        Assert.Equal(("Ok", false), (Find<Widget>("Button").Find<Label>("Text").Text, Find<Widget>("AdButton").Active));
    }

    [Theory]
    [InlineData(false, 10, 0)]
    [InlineData(true, 0, 10)] // There can't be more nucleons than quarks.
    public void Only_a_string_feeds_a_gluon_field_during_an_absence(bool hasString, int quarks, int nucleons)
    {
        Build(HotSpotFieldTypeEnum.Magnetic, hasString);
        Game.Pay(Quark, 10);
        Away();
        Assert.Equal((quarks, nucleons), (Game.Owned(Quark), Game.Owned(Nucleon)));
    }

    [Theory]
    [InlineData(true, 0, HotSpotFieldStateEnum.CollectProducts)] // The string has paid for what came home.
    [InlineData(false, 0, HotSpotFieldStateEnum.DeliveryResources)]
    [InlineData(false, 20, HotSpotFieldStateEnum.CollectProducts)] // The graviton has no room for them.
    public void Products_that_lay_in_a_gluon_field_are_gone_when_they_are_paid(bool hasString, int stored, HotSpotFieldStateEnum state)
    {
        Build(HotSpotFieldTypeEnum.Magnetic, hasString);
        Game.Pay(Quark, _field.ParticlesCapacity);
        Game.Do(() => Game.Get<MagneticFieldsMediator>().FeedFromWallet(_field.OwnerUID));
        Game.Pay(Quark, 1000);
        Graviton.ResourcesInStorage[Nucleon] = stored;
        Away();
        Assert.Equal(state, Game.Get<GenericFieldsManager>().GetHotSpotDataByGUID(_field.OwnerUID).HotSpot!.FieldState);
    }

    [Fact]
    public void There_is_no_report_if_nothing_was_made()
    {
        Build(HotSpotFieldTypeEnum.Magnetic, hasString: true);
        Away();
        Assert.Equal(0, Game.Owned(Nucleon));
        Assert.False(_interface.IsOpen(WindowTypeEnum.OfflineRewardsWindow));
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
        Assert.Subset(new HashSet<double> { 0, 200, 400 }, states.ToHashSet()); // A busy disk may leave out states.
        Assert.Equal(400, states[^1]);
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
    }

    private T Find<T>(string name) where T : SceneObject => _interface.Find<T>(WindowTypeEnum.OfflineRewardsWindow, name);

    private void Build(HotSpotFieldTypeEnum type, bool hasString)
    {
        _field = Game.FindField(type);
        if (hasString) Game.Automate(_field);
        else Game.PutGraviton(_field);
    }

    private static double CountOn(ImmutableDictionary<string, byte[]> files)
    {
        var store = new SaveStore(new RecordedDisk(files), new SaveSettings(), TimeProvider.System, NullLogger<SaveStore>.Instance);
        return store.TryGet("Player", "ResourcesManager_resourcesDictionary", typeof(Dictionary<ResourceTypeEnum, double>), out var wallet)
            ? ((Dictionary<ResourceTypeEnum, double>)wallet!).GetValueOrDefault(Quark)
            : 0;
    }

    private void Away()
    {
        Game.Tick();
        Game.Restart(TimeSpan.FromHours(1));
        Game.Load(SceneTypeEnum.UI);
        Game.Tick(20);
    }
}
