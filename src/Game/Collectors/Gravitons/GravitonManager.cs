namespace Quenvell.Game;

/// <summary>
/// Builds gravitons, runs their cycles, sells their upgrades and counts what they store. Only this class changes the storages. Others report changes with <see
/// cref="GravitonStorageCollectSignal"/> and <see cref="GravitonStorageUnloadSignal"/>.
/// </summary>
public sealed class GravitonManager(
    SaveManager saveManager, GravitonConfigurationsSO configurations, UpgradeSale sale, ECSManagerSystem world,
    GameECSViewsManager views, SeenGravitons seen, TimeManager timers, SignalBus signalBus, Lifetime lifetime)
    : GravitonSavableObject(saveManager), IInitializable, ILayerSteps
{
    private const int ExperienceForBuilding = 100;

    private readonly GravitonCollectSystemParameters _beat = new();

    public void Initialize()
    {
        signalBus.Subscribe<StructureCreationSignal>(OnStructureCreated, lifetime);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        signalBus.Subscribe<GravitonStorageCollectSignal>(OnSwallowed, lifetime);
        signalBus.Subscribe<GravitonStorageUnloadSignal>(OnHandedOver, lifetime);
        signalBus.Subscribe<AttachConveyorBeltToGravitonSignal>(OnConveyorBeltAttached, lifetime);
        LoadFields();
        foreach (var graviton in GravitonDataList)
        {
            FitToLevels(graviton);
            graviton.ResourcesSent = false;
            if (!timers.HasTimer(graviton.UID, CompletedActionTypeEnum.GravitonCollect)) BeginCycle(graviton);
        }
    }

    public IEnumerable<LayerStep> StepsFor(LayerBuild build) => build.OnlyTiles
        ? []
        : [new(LayerStepPlace.GravitonObjects, SystemTypeEnum.GravitonSpawnerSystem, Spawning(build.Configuration.LayerType))];

    public UpgradeLevelsSO Levels(GravitonUpgradeTypeEnum upgrade) => configurations.Gravitons[StructureTypeEnum.Graviton].Upgrades.Upgrades[upgrade];

    public float GetUpgradeValue(GravitonData graviton, GravitonUpgradeTypeEnum upgrade) =>
        Levels(upgrade).ValueAt(graviton.Level(upgrade));

    public UpgradeState StateOf(GravitonData graviton, GravitonUpgradeTypeEnum upgrade) =>
        sale.StateAt(graviton.WorldPosition, Levels(upgrade), graviton.Level(upgrade));

    /// <summary>Buys the next level if the player can pay for it. A running cycle keeps its length.</summary>
    public void Buy(GravitonData graviton, GravitonUpgradeTypeEnum upgrade)
    {
        if (!sale.TryPay(StateOf(graviton, upgrade))) return;
        graviton.Level(upgrade)++;
        FitToLevels(graviton);
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire(new GravitonUpgradeElementSignal { GravitonUpgradeType = upgrade, GUID = graviton.UID });
    }

    /// <summary>Also needed after loading, since a new version can change the values of levels.</summary>
    private void FitToLevels(GravitonData graviton)
    {
        graviton.Radius = GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.Radius);
        graviton.StorageCapacity = (int)GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.StorageCapacity);
        graviton.CollectionAmount = (int)GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.CollectionAmount);
    }

    private GravitonSpawnerSystemParameters Spawning(LayerTypeEnum layer) => new() { Gravitons = GetGravitonDataListByLayer(layer) };

    /// <param name="graviton">The graviton.</param>
    /// <param name="latest">When the latest cycle ended, in Unix seconds.</param>
    private void BeginCycle(GravitonData graviton, double? latest = null)
    {
        var seconds = GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.CollectionSpeed);
        signalBus.Fire(new RegisterTimeSignal
        {
            UID = graviton.UID,
            ParentUID = graviton.ParentUID,
            Id = CompletedActionTypeEnum.GravitonCollect,
            Duration = seconds,
            Since = timers.StartOfCurrentCycle(latest, seconds),
        });
    }

    private void OnStructureCreated(StructureCreationSignal signal)
    {
        if (signal.StructureGroupType == StructureGroupTypeEnum.Graviton) Build(signal);
        else if (signal.StructureGroupType == StructureGroupTypeEnum.ConveyorBelt && GetGravitonDataByParentGUID(signal.ParentUID ?? "") is { } graviton)
            signalBus.Fire(new CreateConveyorBeltSignal { HopperOwnerUID = graviton.UID, ActiveLayer = graviton.ActiveLayer });
    }

    private void Build(StructureCreationSignal signal)
    {
        var graviton = new GravitonData
        {
            UID = StringGenerator.GenerateStringGUID(),
            ParentUID = signal.ParentUID ?? "",
            Type = StructureTypeEnum.Graviton,
            InputActionType = InputActionTypeEnum.OpenUI,
            ActiveLayer = views.CurrentLayerType,
            WorldPosition = signal.WorldPosition,
            TilePosition = signal.TilePosition,
        };
        graviton.CollectionSpeed = GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.CollectionSpeed);
        FitToLevels(graviton);
        AddGraviton(graviton);
        world.StartScenario(new Scenario((SystemTypeEnum.GravitonSpawnerSystem, Spawning(graviton.ActiveLayer))));
        signalBus.Fire<CreateGravitonSignal>();
        signalBus.Fire(new UpdateStatManagerSignal { StatTypeEnum = StatTypeEnum.GravitonCount, Value = 1 });
        BeginCycle(graviton);
        signalBus.Fire(new ExperienceSignal { Experience = ExperienceForBuilding });
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.GravitonCollect || GetGravitonDataByGUID(signal.GUID) is not { } graviton) return;
        Beat(graviton);
        BeginCycle(graviton, signal.Ended);
    }

    /// <summary>
    /// Lets the graviton take in the particles around it, if the player is near. After an absence all cycles end together. They then share a step, so that the
    /// world isn't held up.
    /// </summary>
    /// <param name="graviton">The graviton.</param>
    /// <param name="isLate">Whether it takes no more of its field than it still waits for.</param>
    internal void Beat(GravitonData graviton, bool isLate = false)
    {
        if (!seen.IsNear(graviton)) return;
        if (_beat.Due.Count == 0) world.StartScenario(new Scenario((SystemTypeEnum.GravitonCollectSystem, _beat)));
        _beat.Due[graviton.UID] = isLate && _beat.Due.GetValueOrDefault(graviton.UID, true);
    }

    /// <summary>Saves how many particles of its latest cycles the graviton still waits for.</summary>
    internal void NoteMissing(GravitonData graviton, int count)
    {
        graviton.MissingFromCycle = count;
        SaveFields(forceImmediateWrite: false);
    }

    private void OnSwallowed(GravitonStorageCollectSignal signal) => Change(signal.GravitonUID, signal.ResourcesToStorage, 1);

    private void OnHandedOver(GravitonStorageUnloadSignal signal) => Change(signal.GravitonUID, signal.ResourcesToUpdate, -1);

    private void Change(string uid, Dictionary<ResourceTypeEnum, int> resources, int sign)
    {
        if (GetGravitonDataByGUID(uid) is not { } graviton || !resources.Values.Any(static amount => amount > 0)) return;
        foreach (var (resource, amount) in resources) CollectionUtils.AddValueToResources(graviton.ResourcesInStorage, resource, sign * amount);
        SaveFields(forceImmediateWrite: false);
    }

    private void OnConveyorBeltAttached(AttachConveyorBeltToGravitonSignal signal)
    {
        if (GetGravitonDataByGUID(signal.GravitonUID) is not { } graviton) return;
        graviton.ConnectedConveyorUID = signal.ConveyorUID;
        SaveFields(forceImmediateWrite: true);
    }
}
