/*
 * Runs the same thirteen gravitons for 370 seconds in each of five ways and on two layers, and
 * compares what they gathered with fixed amounts. Build equips a field for each case and places
 * its graviton, Pass lets the time go by, and Note adds up each load that is collected. At the end
 * the books must balance: products noted must be found with the player, and the particles owned
 * may change only by what the fields really gave or used.
 */
using static Quenvell.Game.HotSpotFieldTypeEnum;
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>
/// Different code lets gravitons work beside the player, out of sight and during an absence. In the same time, each way must bring as much and use up as much.
/// </summary>
[Collection(LongPlays.Name)]
public sealed class GravitonWaysTest : IDisposable
{
    private const int Pauses = 10, SecondsPlayed = 17, SecondsPaused = 20;
    /// <summary>
    /// 10 × (17 + 20) = 370 seconds, so the ways with pauses cover as much time as those without.
    /// </summary>
    private const int Seconds = Pauses * (SecondsPlayed + SecondsPaused);

    /// <summary>
    /// Weak gravitons are slower than their fields, strong ones a little faster. Large fields have more than a graviton can take at a time. Without a string, the
    /// storage of the graviton and the supplies of the field set the limit.
    /// </summary>
    private static readonly Case[] Cases =
    [
        new(Gravity, IsLarge: false, Stock: 0, IsStrong: false, HasString: false, InPlasma: 30, AmongAtoms: 30),
        new(Gravity, IsLarge: false, Stock: 0, IsStrong: false, HasString: true, InPlasma: 80, AmongAtoms: 80),
        new(Gravity, IsLarge: false, Stock: 0, IsStrong: true, HasString: true, InPlasma: 80, AmongAtoms: 80),
        new(Gravity, IsLarge: true, Stock: 0, IsStrong: false, HasString: true, InPlasma: 120, AmongAtoms: 120),
        new(Magnetic, IsLarge: false, Stock: 0, IsStrong: false, HasString: false, InPlasma: 15, AmongAtoms: 30),
        new(Magnetic, IsLarge: false, Stock: 2, IsStrong: false, HasString: false, InPlasma: 30, AmongAtoms: 30),
        new(Magnetic, IsLarge: false, Stock: 2, IsStrong: true, HasString: false, InPlasma: 45, AmongAtoms: 90),
        new(Magnetic, IsLarge: false, Stock: 0, IsStrong: false, HasString: true, InPlasma: 60, AmongAtoms: 120),
        new(Magnetic, IsLarge: false, Stock: 0, IsStrong: true, HasString: true, InPlasma: 75, AmongAtoms: 150),
        new(Magnetic, IsLarge: false, Stock: 2, IsStrong: true, HasString: true, InPlasma: 75, AmongAtoms: 150),
        new(Magnetic, IsLarge: true, Stock: 0, IsStrong: false, HasString: true, InPlasma: 120, AmongAtoms: 120),
        new(Magnetic, IsLarge: true, Stock: 2, IsStrong: false, HasString: true, InPlasma: 120, AmongAtoms: 120),
        new(Magnetic, IsLarge: true, Stock: 0, IsStrong: true, HasString: true, InPlasma: 150, AmongAtoms: 150),
    ];

    private readonly FieldsInWorld _fields = new();
    /// <summary>
    /// Kept in the order of Cases, since the test pairs the two lists by position.
    /// </summary>
    private readonly List<GravitonData> _gravitons = [];
    /// <summary>
    /// Keyed by the graviton's UID, with a total over all its resources.
    /// </summary>
    private readonly Dictionary<string, int> _gathered = [];
    /// <summary>
    /// Keyed by resource, with a total over all gravitons.
    /// </summary>
    private readonly Dictionary<ResourceTypeEnum, int> _made = [];

    public enum Way
    {
        BesideThePlayer,
        BesideThePlayerWithPauses,
        OutOfSight,
        OutOfSightWithPauses,
        Absence,
    }

    private PlayedGame Game => _fields.Game;

    /// <summary>
    /// Two layers times five ways make ten runs.
    /// </summary>
    public static MatrixTheoryData<LayerTypeEnum, Way> Ways { get; } = new([LayerTypeEnum.QGP, LayerTypeEnum.Atom], Enum.GetValues<Way>());

    public void Dispose() => _fields.Dispose();

    [Theory, MemberData(nameof(Ways))]
    public void Gravitons_gather_and_use_up_the_same_in_every_way(LayerTypeEnum layer, Way way)
    {
        Game.Load(SceneTypeEnum.UI);
        Game.Show(layer);
        Game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Storage); // The pilot would take some of the particles.
        // Must come before Build, which feeds the gluon fields from this wallet.
        Game.PayEach(10_000, HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, Magnetic));
        Build(layer);
        // Noting begins at the same moment as the count below, so both describe the same stretch
        // of time.
        Game.Get<SignalBus>().Subscribe<GravitonStorageCollectSignal>(signal => Note(signal.GravitonUID, signal.ResourcesToStorage));
        var before = CountAll();
        Pass(way, layer);

        foreach (var (made, graviton) in Cases.Zip(_gravitons))
        {
            var (expected, gathered) = (layer == LayerTypeEnum.QGP ? made.InPlasma : made.AmongAtoms, _gathered[graviton.UID]);
            var tolerance = made.HasString ? YieldOf(graviton.ParentUID) : 0; // One load more or less, since time ends in the middle of a cycle.
            // Without a string the amount must match exactly; with one, it may differ by one load.
            Assert.True(Math.Abs(gathered - expected) <= tolerance, $"{made} gathered {gathered}.");
        }

        var products = HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(layer, Magnetic);
        // There is no starting count to subtract, so this relies on the player owning none of the
        // products at the start.
        Assert.Equal(products.Sum(product => _made.GetValueOrDefault(product)), products.Sum(Count));

        // Gluon fields only turn particles into others. In an absence, an atom takes as many particles as two of them do otherwise.
        var isDear = way == Way.Absence && layer == LayerTypeEnum.Atom;
        // Usually one particle becomes one atom and the total stays level. At twice the price each
        // atom lowers it by one, so 120 atoms gathered on a string take 120 off.
        var lost = isDear ? Cases.Zip(_gravitons).Where(static pair => pair.First is { Field: Magnetic, HasString: true }).Sum(pair => _gathered[pair.Second.UID]) : 0;
        // Products are left out because they were particles of the player before; only the other
        // resources add to what is owned.
        Assert.Equal(_made.Where(pair => !products.Contains(pair.Key)).Sum(static pair => pair.Value) - lost, CountAll() - before);
    }

    private void Build(LayerTypeEnum layer)
    {
        // A graviton also takes the particles of its field's neighbours, so the loneliest fields come first.
        var all = _fields.Records.GetHotSpotWithNeighbours(default, layer);
        // Looks at fields up to two tiles from the origin on each axis and sorts them by the gap
        // to the nearest neighbour's edge, widest first. Neighbours at distance 10 with radius 3
        // and at distance 8 with radius 0.5 leave gaps of 7 and 7.5, so 7 counts. A field gets the
        // largest number for itself, so it is never its own nearest neighbour.
        var near = all.Where(static field => Math.Max(Math.Abs(field.TilePosition.X), Math.Abs(field.TilePosition.Y)) <= 2)
            .OrderByDescending(field => all.Min(other => other == field ? float.MaxValue : Vector3.Distance(other.Place, field.Place) - other.Radius)).ToList();
        foreach (var made in Cases)
        {
            // Throws if the fields of a type run out; the cases need four with gravity and nine
            // magnetic ones.
            var field = near.First(field => field.FieldType == made.Field);
            near.Remove(field);
            Equip(field, made);
            if (made.HasString) Game.Automate(field);
            else Game.PutGraviton(field);
            var graviton = Game.Get<GravitonManager>().GetGravitonDataByParentGUID(field.OwnerUID)!;
            graviton.CurrentOfflineCollectionAmountMultiplierLevel = 6; // As much as while the player is there.
            if (made.IsStrong)
            {
                graviton.CurrentCollectionSpeedLevel = made.Field == Gravity ? 1 : 4;
                // The data holds the capacity next to its level, so both are set together.
                if (!made.IsLarge) (graviton.CurrentStorageCapacityLevel, graviton.StorageCapacity) = (7, 240);
            }

            _gravitons.Add(graviton);
            // The entry must exist before the first load is noted, and it gives 0 for a graviton
            // that never gathers anything.
            _gathered[graviton.UID] = 0;
        }
    }

    /// <summary>
    /// A gravity field has no gluon data, so gluons is null for it and the stock and the feeding
    /// are skipped.
    /// </summary>
    private void Equip(HotSpotData field, Case made)
    {
        var gluons = _fields.Records.GetMagneticFieldDataByGUID(field.OwnerUID);
        // Picks the level that sets the size of a load: the field's own for gravity, that of the
        // gluon data for a magnetic field.
        if (made.IsLarge) (gluons is null ? ref field.SpawnAmountLevel : ref gluons.ProductionAmountLevel) = 3;
        gluons?.StockLevel = made.Stock;
        // Comes after the levels are changed, so that the field is fitted to the new ones.
        _fields.Records.FitToLevels(field);
        // Feeds one load more than the stock level: one for level 0, three for level 2.
        for (var load = 0; gluons is not null && load <= made.Stock; load++) Game.Do(() => _fields.Gluon.FeedFromWallet(field.OwnerUID));
    }

    private void Pass(Way way, LayerTypeEnum layer)
    {
        // Showing the other of the two layers puts the gravitons out of sight while they go on
        // working.
        if (way is Way.OutOfSight or Way.OutOfSightWithPauses) Game.Show(layer == LayerTypeEnum.QGP ? LayerTypeEnum.Atom : LayerTypeEnum.QGP);
        switch (way)
        {
            case Way.Absence:
                // Evaluated before the absence, from the state in which it begins. Only gravitons
                // with a belt are noted from this result; the loads of the others arrive through
                // the collect signal.
                var income = Game.Get<AutomationMediator>().EvaluateAutomationIncome(Seconds, AutomationTypeEnum.Offline, ignoreMaxEvaluatedTime: false);
                foreach (var (uid, worked) in income.EvaluatedGravitons)
                    if (worked.OfflineReference!.HasConveyorBelt) Note(uid, worked.ProductionResources);

                Game.Minimise(TimeSpan.FromSeconds(Seconds));
                Game.Tick(3);
                break;
            case Way.BesideThePlayer or Way.OutOfSight:
                Game.Play(Seconds);
                break;
            default:
                // Each round pauses first and then plays, so the run ends with the player present.
                for (var i = 0; i < Pauses; i++)
                {
                    Game.Minimise(TimeSpan.FromSeconds(SecondsPaused));
                    Game.Play(SecondsPlayed);
                }

                break;
        }
    }

    /// <summary>
    /// One load: the yield of a magnetic field, or the particle capacity of any other.
    /// </summary>
    private int YieldOf(string field) => _fields.Records.FindMagneticField(field)?.Yield ?? _fields.Records.GetHotSpotDataByGUID(field).HotSpot!.ParticlesCapacity;

    /// <summary>
    /// Adds a load to both tallies, so what each graviton gathered and what was made of each
    /// resource stay in step.
    /// </summary>
    private void Note(string graviton, Dictionary<ResourceTypeEnum, int> gathered)
    {
        _gathered[graviton] += CollectionUtils.Sum(gathered);
        CollectionUtils.ConcatDictionariesWithNonUniqueKeys(_made, [gathered]);
    }

    /// <summary>Counts all particles that the player owns, also in gluon fields.</summary>
    private double CountAll() => new[] { Quark, Nucleon, Electron, Hydrogen, Helium }.Sum(Count)
        + _gravitons.Sum(graviton => _fields.Records.FindMagneticField(graviton.ParentUID) is { } field ? CountIn(field) : 0);

    /// <summary>Counts what is in the wallet, on strings and in gravitons.</summary>
    private double Count(ResourceTypeEnum resource)
    {
        // Belts carry particle types while the wallet counts resources, so the packets are
        // translated before they are compared.
        var kinds = Game.Get<LayersModel>().ResourceTypeByParticleTypeLookup;
        return Game.Owned(resource)
            + Game.Get<ConveyorBeltManager>().ConveyorBeltResourcesPackets.Sum(packet => packet.Particles.Count(particle => kinds[particle] == resource))
            + _gravitons.Sum(graviton => graviton.ResourcesInStorage.GetValueOrDefault(resource));
    }

    /// <summary>
    /// Adds loose particles, full storages and the load in progress. While producing, that load
    /// counts as a whole yield, otherwise as what remains to be collected: with a yield of 15, two
    /// full storages and production running, that is 30 + 15 = 45.
    /// </summary>
    private static int CountIn(MagneticField field) => field.Data.ResourcesInStorage.Values.Sum() + field.Data.FullStorages * field.Yield
        + (field.HotSpot.FieldState == HotSpotFieldStateEnum.Production ? field.Yield : field.HotSpot.ParticlesRemainToCollect);

    /// <summary>
    /// InPlasma and AmongAtoms are the amounts expected after 370 seconds on the QGP and the Atom
    /// layer. Stock sets the field's stock level and also how many extra loads it is fed.
    /// </summary>
    private sealed record Case(
        HotSpotFieldTypeEnum Field, bool IsLarge, int Stock, bool IsStrong, bool HasString, int InPlasma, int AmongAtoms);
}
