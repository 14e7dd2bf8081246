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
    private const int Seconds = Pauses * (SecondsPlayed + SecondsPaused);

    /// <summary>
    /// Weak gravitons are slower than their fields, strong ones a little faster. Without a string, the storage of the graviton and the supplies of the field set
    /// the limit.
    /// </summary>
    private static readonly Case[] Cases =
    [
        new(Gravity, HasString: false, Stock: 0, IsStrong: false, InPlasma: 30, AmongAtoms: 30),
        new(Gravity, HasString: true, Stock: 0, IsStrong: false, InPlasma: 80, AmongAtoms: 80),
        new(Gravity, HasString: true, Stock: 0, IsStrong: true, InPlasma: 80, AmongAtoms: 80),
        new(Magnetic, HasString: false, Stock: 0, IsStrong: false, InPlasma: 15, AmongAtoms: 30),
        new(Magnetic, HasString: false, Stock: 2, IsStrong: false, InPlasma: 30, AmongAtoms: 30),
        new(Magnetic, HasString: false, Stock: 2, IsStrong: true, InPlasma: 45, AmongAtoms: 90),
        new(Magnetic, HasString: true, Stock: 0, IsStrong: false, InPlasma: 60, AmongAtoms: 120),
        new(Magnetic, HasString: true, Stock: 0, IsStrong: true, InPlasma: 75, AmongAtoms: 150),
        new(Magnetic, HasString: true, Stock: 2, IsStrong: false, InPlasma: 60, AmongAtoms: 120),
        new(Magnetic, HasString: true, Stock: 2, IsStrong: true, InPlasma: 75, AmongAtoms: 150),
    ];

    private readonly FieldsInWorld _fields = new();
    private readonly List<GravitonData> _gravitons = [];
    private readonly Dictionary<string, int> _gathered = [];

    public enum Way
    {
        BesideThePlayer,
        BesideThePlayerWithPauses,
        OutOfSight,
        OutOfSightWithPauses,
        Absence,
    }

    private PlayedGame Game => _fields.Game;

    public static MatrixTheoryData<LayerTypeEnum, Way> Ways { get; } = new([LayerTypeEnum.QGP, LayerTypeEnum.Atom], Enum.GetValues<Way>());

    public void Dispose() => _fields.Dispose();

    [Theory, MemberData(nameof(Ways))]
    public void Gravitons_gather_and_use_up_the_same_in_every_way(LayerTypeEnum layer, Way way)
    {
        Game.Load(SceneTypeEnum.UI);
        Game.Show(layer);
        Game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Storage); // The pilot would take some of the particles.
        Game.PayEach(10_000, HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, Magnetic));
        Build(layer);
        Game.Get<SignalBus>().Subscribe<GravitonStorageCollectSignal>(signal => _gathered[signal.GravitonUID] += CollectionUtils.Sum(signal.ResourcesToStorage));
        var before = CountAll();
        Pass(way, layer);

        foreach (var (place, graviton) in _gravitons.Index())
        {
            var expected = layer == LayerTypeEnum.QGP ? Cases[place].InPlasma : Cases[place].AmongAtoms;
            // A string may have one load more or less on its way.
            var field = _fields.Records.GetHotSpotDataByGUID(graviton.ParentUID).HotSpot!;
            var load = _fields.Records.FindMagneticField(field.OwnerUID)?.Yield ?? field.ParticlesCapacity;
            Assert.True(Math.Abs(_gathered[graviton.UID] - expected) <= (Cases[place].HasString ? load : 0), $"{Cases[place]} gathered {_gathered[graviton.UID]}.");
        }

        var products = HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(layer, Magnetic);
        Assert.Equal(Gathered(static made => made.Field == Magnetic), products.Sum(Count));

        // Gluon fields only turn particles into others. In an absence, an atom takes as many particles as two of them do otherwise.
        var isDear = way == Way.Absence && layer == LayerTypeEnum.Atom;
        var lost = isDear ? Gathered(static made => made is { Field: Magnetic, HasString: true }) : 0;
        Assert.Equal(Gathered(static made => made.Field == Gravity) - lost, CountAll() - before);
    }

    private void Build(LayerTypeEnum layer)
    {
        // A graviton also takes the particles of a neighbouring field, so the loneliest fields come first.
        var all = _fields.Records.GetHotSpotWithNeighbours(default, layer);
        var near = all.Where(static field => Math.Max(Math.Abs(field.TilePosition.X), Math.Abs(field.TilePosition.Y)) <= 2)
            .OrderByDescending(field => all.Min(other => other == field ? float.MaxValue : Vector3.Distance(other.Place, field.Place) - other.Radius)).ToList();
        foreach (var made in Cases)
        {
            var field = near.First(field => field.FieldType == made.Field);
            near.Remove(field);
            if (made.HasString) Game.Automate(field);
            else Game.PutGraviton(field);
            var graviton = Game.Get<GravitonManager>().GetGravitonDataByParentGUID(field.OwnerUID)!;
            graviton.CurrentOfflineCollectionAmountMultiplierLevel = 6; // As much as while the player is there.
            if (made.IsStrong)
            {
                graviton.CurrentCollectionSpeedLevel = made.Field == Gravity ? 1 : 4;
                graviton.CurrentStorageCapacityLevel = 7;
                graviton.StorageCapacity = 240;
            }

            _gravitons.Add(graviton);
            _gathered[graviton.UID] = 0;
            if (_fields.Records.GetMagneticFieldDataByGUID(field.OwnerUID) is not { } gluons) continue;
            gluons.StorageCount = made.Stock;
            for (var load = 0; load <= made.Stock; load++) Game.Do(() => _fields.Gluon.FeedFromWallet(field.OwnerUID));
        }
    }

    private void Pass(Way way, LayerTypeEnum layer)
    {
        if (way is Way.OutOfSight or Way.OutOfSightWithPauses) Game.Show(layer == LayerTypeEnum.QGP ? LayerTypeEnum.Atom : LayerTypeEnum.QGP);
        switch (way)
        {
            case Way.Absence:
                var income = Game.Get<AutomationMediator>().EvaluateAutomationIncome(Seconds, AutomationTypeEnum.Offline, ignoreMaxEvaluatedTime: false);
                foreach (var (uid, worked) in income.EvaluatedGravitons)
                    if (worked.OfflineReference!.HasConveyorBelt) _gathered[uid] += CollectionUtils.Sum(worked.ProductionResources);

                Game.Minimise(TimeSpan.FromSeconds(Seconds));
                Game.Tick(3);
                break;
            case Way.BesideThePlayer or Way.OutOfSight:
                Game.Play(Seconds);
                break;
            default:
                for (var i = 0; i < Pauses; i++)
                {
                    Game.Minimise(TimeSpan.FromSeconds(SecondsPaused));
                    Game.Play(SecondsPlayed);
                }

                break;
        }
    }

    private int Gathered(Func<Case, bool> of) => _gravitons.Index().Where(pair => of(Cases[pair.Index])).Sum(pair => _gathered[pair.Item.UID]);

    /// <summary>Counts all particles that the player owns, also in gluon fields.</summary>
    private double CountAll() => new[] { Quark, Nucleon, Electron, Hydrogen, Helium }.Sum(Count)
        + _gravitons.Sum(graviton => _fields.Records.FindMagneticField(graviton.ParentUID) is { } field ? CountIn(field) : 0);

    /// <summary>Counts what is in the wallet, on strings and in gravitons.</summary>
    private double Count(ResourceTypeEnum resource)
    {
        var kinds = Game.Get<LayersModel>().ResourceTypeByParticleTypeLookup;
        return Game.Owned(resource)
            + Game.Get<ConveyorBeltManager>().ConveyorBeltResourcesPackets.Sum(packet => packet.Particles.Count(particle => kinds[particle] == resource))
            + _gravitons.Sum(graviton => graviton.ResourcesInStorage.GetValueOrDefault(resource));
    }

    private static int CountIn(MagneticField field) => field.Data.ResourcesInStorage.Values.Sum() + field.Data.FullStorages * field.Yield
        + (field.HotSpot.FieldState == HotSpotFieldStateEnum.Production ? field.Yield : field.HotSpot.ParticlesRemainToCollect);

    private sealed record Case(HotSpotFieldTypeEnum Field, bool HasString, int Stock, bool IsStrong, int InPlasma, int AmongAtoms);
}
