/*
 * Follows a magnetic field through its cycle: it takes resources until a load is complete,
 * produces for 60 seconds, and accepts new deliveries once its products are collected. Further
 * tests cover stock, the label, upgrades, absences and missions. Fill pays from the wallet and
 * Feed offers given resources to the mediator, both inside Game.Do. Time is moved by LetPass, Play
 * or Restart, and the state is read from the field's saved records.
 */
using System.Globalization;
using static Quenvell.Game.CompletedActionTypeEnum;
using static Quenvell.Game.HotSpotFieldStateEnum;
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class MagneticFieldTest : IDisposable
{
    private readonly FieldsInWorld _world = new();

    private PlayedGame Game => _world.Game;

    /// <summary>
    /// Looked up at each use, so it is still right after a restart. It also follows the layer that
    /// is shown, so a test that changes the layer has to keep the field in a variable.
    /// </summary>
    private HotSpotData Field => _world.Field(HotSpotFieldTypeEnum.Magnetic);

    private MagneticFieldData Storage => _world.Records.GetMagneticFieldDataByGUID(Field.OwnerUID)!;

    /// <summary>Amount that the field consumes and produces at a time.</summary>
    private int Load => Field.ParticlesCapacity;

    private HotSpotFieldStateEnum State => Field.FieldState;

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Quarks_go_in_and_nucleons_come_out()
    {
        Fill();
        Assert.Empty(Storage.ResourcesInStorage);

        Game.Pay(Quark, 6);
        Fill();
        Assert.Equal((0, 6, DeliveryResources), (Game.Owned(Quark), Storage.ResourcesInStorage[Quark], State));
        // The storage holds 6 and lacks Load - 6, so Load + 1 quarks leave 7 in the wallet.
        Game.Pay(Quark, Load + 1);
        Fill();
        Assert.Equal((7, Production, 60), (Game.Owned(Quark), State, _world.Duration(Field, MagneticFieldSpawnParticles)));
        // Without a stock there is no room during production, so the 7 quarks stay.
        Fill();
        Assert.Equal(7, Game.Owned(Quark));

        _world.LetPass(61);
        var products = _world.Swarm(Field);
        Assert.Equal((CollectProducts, Load), (State, products.Count));
        Assert.All(products, product => Assert.Equal(Nucleon, _world.World.Get<ParticleComponentData>(product).ResourceType));
        // One product left is enough to keep the field from taking deliveries; the last one frees
        // it.
        _world.Take(Field, Load - 1);
        Assert.Equal(CollectProducts, State);
        _world.Take(Field, 1);
        Assert.Equal(DeliveryResources, State);
    }

    [Fact]
    public void In_the_atom_layer_it_takes_two_kinds_wherever_the_player_is()
    {
        Game.Show(LayerTypeEnum.Atom);
        var (field, load) = (Field, Load);
        Game.Show(LayerTypeEnum.QGP);
        Assert.Equal([(Nucleon, load), (Electron, load)], Room(field).Select(static pair => (pair.Key, pair.Value)));
        // Takes no more than the room it has: 3 nucleons and the quarks, which this layer's field
        // has no use for, are left out of the result.
        Assert.Equal(new() { [Nucleon] = load }, Feed(field, new() { [Nucleon] = load + 3, [Quark] = 5 }));
        Assert.Equal(DeliveryResources, field.FieldState);
        // Production needs both kinds complete, and afterwards yields as many particles as went
        // in, 2 * load.
        Assert.Equal(new() { [Electron] = load }, Feed(field, new() { [Electron] = 2 * load }));
        Assert.Equal(Production, field.FieldState);
        _world.LetPass(61);
        Assert.Equal(2 * load, field.ParticlesRemainToCollect);
    }

    [Fact]
    public void A_stock_of_two_gives_two_more_runs_and_a_full_one_takes_nothing()
    {
        Storage.StorageCount = 2;
        Game.Pay(Quark, 100);
        // One load for the production that can begin now and two for the stock.
        Assert.Equal(3 * Load, Room(Field)[Quark]);
        // More fills than needed, to show that the last ones take nothing from a full field.
        for (var i = 0; i < 5; i++) Fill();
        Assert.Equal((100 - 3 * Load, 2), (Game.Owned(Quark), Storage.FullStorages));

        // The tick after the last product is taken starts the next run from the stock, so three
        // runs follow without another delivery. The third leaves the stock empty.
        for (var run = 0; run < 3; run++)
        {
            Assert.Equal(Production, State);
            _world.LetPass(61);
            _world.Take(Field, Load);
            Game.Tick();
        }

        Assert.Equal((DeliveryResources, 0), (State, Storage.FullStorages));
    }

    [Fact]
    public void The_label_counts_down_while_a_storage_is_filled_and_then_begins_with_the_next()
    {
        Storage.StorageCount = 2;
        // The first load goes straight into production, so the label shows the whole next load as
        // missing.
        Feed(Field, new() { [Quark] = Load });
        var label = Game.Get<Templates>().Create<MagneticFieldDiegeticController>("MagneticFields/MagneticFieldDiegetic.xml", Game.Get<Scenes>().Root);
        label.HotSpot = Field;
        Game.Play(0.1);
        Assert.Equal(Load, Missing());
        Feed(Field, new() { [Quark] = 6 });
        Game.Play(1);
        // The shown number trails the real one and needs about two seconds to catch up: of 6
        // quarks, 3 are counted after one second and all 6 after two.
        Assert.Equal(Load - 3, Missing());
        Game.Play(1.1);
        Assert.Equal(Load - 6, Missing());
        // Completes the storage. The label first runs down to about 0 and then jumps to Load for
        // the second storage, instead of jumping at once.
        Feed(Field, new() { [Quark] = Load - 6 });
        Game.Play(1.9);
        Assert.InRange(Missing(), 0, 1);
        Game.Play(0.2);
        Assert.Equal(Load, Missing());

        int Missing() => int.Parse(label.Object.Find<Label>("StorageFirstText").Text, CultureInfo.InvariantCulture);
    }

    [Fact]
    public void A_forgotten_field_has_no_upgrades_and_sells_none()
    {
        // No record has this UID, so the level has to read as 0 and the purchase must not cost
        // anything.
        var (upgrades, forgotten) = (Game.Get<MagneticFieldUpgrades>(), new HotSpotData { OwnerUID = "forgotten" });
        Game.Pay(Quark, 1000);
        Game.Do(() => upgrades.Buy(forgotten, MagneticFieldsUpgradeTypeEnum.Stock));
        Assert.Equal((0, 1000), (upgrades.StateOf(forgotten, MagneticFieldsUpgradeTypeEnum.Stock).Level, Game.Owned(Quark)));
    }

    [Fact]
    public void Fields_that_have_stock_begin_one_after_the_other()
    {
        HotSpotData[] both = [Field, _world.Field(HotSpotFieldTypeEnum.Magnetic, 1)];
        // Sets the stock directly, without a delivery, so that both fields could begin in the same
        // tick; one tick starts just one of them.
        foreach (var field in both) _world.Records.GetMagneticFieldDataByGUID(field.OwnerUID)!.FullStorages = 1;
        Game.Tick();
        Assert.Single(both, static field => field.FieldState == Production);
        Game.Tick();
        Assert.All(both, static field => Assert.Equal(Production, field.FieldState));
    }

    [Fact]
    public void A_gluon_field_has_finished_its_production_after_an_absence()
    {
        Game.Pay(Quark, Load);
        Fill();
        // After 30 of 60 seconds it still produces. The 40 seconds of the second absence add to
        // these, which makes 70 and finishes the run.
        _world.Restart(30);
        Assert.Equal((Production, 0), (State, _world.Swarm(Field).Count));
        _world.Restart(40);
        Game.Play(0.2);
        Assert.Equal((CollectProducts, Load), (State, _world.Swarm(Field).Count));
    }

    [Fact]
    public void Products_that_were_paid_for_an_absence_are_not_there_a_second_time()
    {
        Game.Pay(Quark, Load);
        Fill();
        _world.LetPass(61);
        // Takes the products from the record without collecting particles. The ticks after it
        // would reveal products that appear again.
        Game.Do(() => Mediator.TakeProducts(Field.OwnerUID, Load));
        Game.Tick(3);
        Assert.Equal((DeliveryResources, 0, 0), (State, Field.ParticlesRemainToCollect, _world.Swarm(Field).Count));
    }

    [Fact]
    public void Missions_count_feeding_producing_and_the_highest_stock()
    {
        // Uses a game of its own, because the missions have to be given when it is made.
        // Progress() is asked by their position in this list.
        using var game = MissionVerbs.WithMissions(
            new MissionSO { MissionTypeEnum = MissionTypeEnum.RefuelGluonField, TargetMissionValue = 5 },
            new MissionSO { MissionTypeEnum = MissionTypeEnum.MagneticFieldProduction, TargetMissionValue = 50, TargetMissionResourceType = Nucleon },
            new MissionSO
            {
                MissionTypeEnum = MissionTypeEnum.UpgradeMagneticField, TargetMissionValue = 5, MagneticFieldUpgradeType = MagneticFieldsUpgradeTypeEnum.Stock,
            });
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var field = game.Get<GenericFieldsManager>().GetHotSpotDataArray()
            .First(static known => known is { Layer: LayerTypeEnum.QGP, HotSpot.FieldType: HotSpotFieldTypeEnum.Magnetic }).HotSpot;
        game.Pay(Quark, 1000);
        game.Do(() => game.Get<MagneticFieldSupplies>().FeedFromWallet(field.OwnerUID));
        // Buys another kind of upgrade too, which must not count: the third mission stands at 1
        // after two purchases.
        game.Do(() => game.Get<MagneticFieldUpgrades>().Buy(field, MagneticFieldsUpgradeTypeEnum.ProductionTime));
        game.Do(() => game.Get<MagneticFieldUpgrades>().Buy(field, MagneticFieldsUpgradeTypeEnum.Stock));
        game.LetPass(TimeSpan.FromSeconds(61));
        Assert.Equal((1, field.ParticlesCapacity, 1), (game.Progress(), game.Progress(1), game.Progress(2)));
    }

    private MagneticFieldsMediator Mediator => Game.Get<MagneticFieldsMediator>();

    private Dictionary<ResourceTypeEnum, int> Room(HotSpotData field)
    {
        var room = new Dictionary<ResourceTypeEnum, int>();
        // The mediator writes into the dictionary it is given, so a new one is passed to keep
        // earlier results out.
        Mediator.GetRoom(field.OwnerUID, room);
        return room;
    }

    private void Fill() => Game.Do(() => _world.Gluon.FeedFromWallet(Field.OwnerUID));

    /// <summary>
    /// Returns what the field took, which can be less than what was offered.
    /// </summary>
    private Dictionary<ResourceTypeEnum, int> Feed(HotSpotData field, Dictionary<ResourceTypeEnum, int> resources)
    {
        var taken = new Dictionary<ResourceTypeEnum, int>();
        Game.Do(() => taken = Mediator.Feed(field.OwnerUID, resources));
        return taken;
    }
}
