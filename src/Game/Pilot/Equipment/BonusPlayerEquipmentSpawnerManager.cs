namespace Quenvell.Game;

/// <summary>
/// Makes equipment appear in the quantum layers from time to time. It stays until the player takes it, but moves to another place whenever the layer changes. In
/// space it waits out of sight.
/// </summary>
public sealed class BonusPlayerEquipmentSpawnerManager(
    BonusEquipmentItemSpawnerSO settings, PlayerEquipmentManager equipment, GameECSViewsManager views, ECSManagerSystem world, TimeManager timers,
    TutorialManager tutorials, SeededRandom random, SignalBus signalBus, Lifetime lifetime, ILogger<BonusPlayerEquipmentSpawnerManager> logger)
    : IInitializable, ILayerSteps
{
    private const string Timer = nameof(CompletedActionTypeEnum.BonusEquipmentItemSpawn);

    private bool _isOut;

    /// <summary>The equipment that waits for the player and its place, or null.</summary>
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

    /// <summary>Gives the equipment to the player and puts it on.</summary>
    public void Take()
    {
        if (Item is not { Equipment: var taken }) return;
        _isOut = false;
        Item = null;
        equipment.GrantAvailableEquipment(taken.EquipmentType, taken.GrantDuration);
        equipment.SetItemEquipped(taken.EquipmentType);
        Start(SystemTypeEnum.BonusEquipmentItemCleanerSystem, new BonusEquipmentItemCleanerSystemParameters());
        Schedule();
    }

    private void Schedule()
    {
        if (_isOut || !tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial) || timers.GetTimeDataByGUID(Timer) is not null) return;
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
        if (Item is { } item && !views.IsInSpace)
            Start(SystemTypeEnum.BonusEquipmentItemSpawnerSystem, new BonusEquipmentItemSpawnerSystemParameters { WorldPosition = item.Place });
    }

    private void OnTutorialCompleted(TutorialCompletionSignal signal)
    {
        if (signal.TutorialType == TutorialTypeEnum.WelcomeTutorial) Schedule();
    }

    private void Pick()
    {
        if (!_isOut) return;
        if (settings is { EquipmentPool.Count: > 0, SpawnPoints.Count: > 0 }) Item = (random.Pick(settings.EquipmentPool), random.Pick(settings.SpawnPoints));
        else logger.LogWarning("There is no equipment, or no place, for a bonus.");
    }

    private void Start(SystemTypeEnum system, ISystemParameters parameters) => world.StartScenario(new Scenario((system, parameters)));
}
