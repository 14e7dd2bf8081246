namespace Quenvell.Game;

/// <summary>
/// Lets a piece of equipment appear somewhere in the quantum layers now and then. It moves on with each layer, and waits there
/// until the player has earned it.
/// </summary>
public sealed class BonusPlayerEquipmentSpawnerManager(
    BonusEquipmentItemSpawnerSO settings, PlayerEquipmentManager equipment, HotSpotGetterManager hotSpots, GameECSViewsManager views, ECSManagerSystem world,
    TimeManager timeManager, TutorialManager tutorials, SeededRandom random, SignalBus signalBus, Lifetime lifetime,
    ILogger<BonusPlayerEquipmentSpawnerManager> logger) : IInitializable, ILayerSteps
{
    /// <summary>So near to a field it would be hidden by what that has to say.</summary>
    private const float Clearance = 22;

    private const string Timer = nameof(CompletedActionTypeEnum.BonusEquipmentItemSpawn);

    private bool _isOut;

    /// <summary>What waits to be taken, and where.</summary>
    public (BonusEquipmentPoolItem Equipment, Vector3 Place)? Item { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(Pick, lifetime);
        signalBus.Subscribe<TutorialCompletionSignal>(OnTutorialCompleted, lifetime);
        Schedule();
    }

    IEnumerable<LayerStep> ILayerSteps.StepsFor(LayerBuild build) => Item is not { } item || build.OnlyTiles
        ? []
        : [new(
            LayerStepPlace.Structures, SystemTypeEnum.BonusEquipmentItemSpawnerSystem,
            new BonusEquipmentItemSpawnerSystemParameters { WorldPosition = item.Place })];

    /// <summary>The player has earned it and puts it on.</summary>
    public void Take()
    {
        if (Item is not { Equipment: var taken }) return;
        (_isOut, Item) = (false, null);
        equipment.GrantAvailableEquipment(taken.EquipmentType, taken.GrantDuration);
        equipment.SetItemEquipped(taken.EquipmentType);
        Start(SystemTypeEnum.BonusEquipmentItemCleanerSystem, new BonusEquipmentItemCleanerSystemParameters());
        Schedule();
    }

    private void Schedule()
    {
        if (_isOut || !tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial) || timeManager.GetTimeDataByGUID(Timer) is not null) return;
        signalBus.Fire(new RegisterTimeSignal
        {
            UID = Timer,
            ParentUID = Timer,
            Id = CompletedActionTypeEnum.BonusEquipmentItemSpawn,
            Duration = random.Between(settings.MinSpawnInterval, settings.MaxSpawnInterval),
        });
    }

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.BonusEquipmentItemSpawn) return;
        _isOut = true;
        Pick();
        if (Item is { } item && views.CurrentLayerType != LayerTypeEnum.Space)
            Start(SystemTypeEnum.BonusEquipmentItemSpawnerSystem, new BonusEquipmentItemSpawnerSystemParameters { WorldPosition = item.Place });
    }

    private void OnTutorialCompleted(TutorialCompletionSignal signal)
    {
        if (signal.TutorialType == TutorialTypeEnum.WelcomeTutorial) Schedule();
    }

    private void Pick()
    {
        if (!_isOut) return;
        if (settings is { EquipmentPool.Count: > 0, SpawnPoints.Count: > 0 }) Item = (random.Pick(settings.EquipmentPool), PickPlace());
        else logger.LogWarning("There is no equipment, or no place, for a bonus.");
    }

    private Vector3 PickPlace()
    {
        var fields = hotSpots.GetAllHotSpotsOnLayer(views.CurrentLayerType);
        var free = settings.SpawnPoints.FindAll(place =>
            fields.TrueForAll(field => Vector2.Distance(new Vector2(place.X, place.Z), field.WorldPosition) > field.Radius + Clearance));
        return random.Pick(free.Count > 0 ? free : settings.SpawnPoints);
    }

    private void Start(SystemTypeEnum system, ISystemParameters parameters) => world.StartScenario(new Scenario((system, parameters)));
}
