namespace Quenvell.Game;

/// <summary>
/// Makes equipment appear in the quantum layers from time to time, and also after the first storage upgrade, when longer flights begin. Equipment stays until
/// the player takes it, but moves to another place whenever the layer changes.
/// </summary>
public sealed class BonusPlayerEquipmentSpawnerManager(
    BonusEquipmentDraw draw, PlayerEquipmentManager equipment, UpgradesManager upgrades, GameECSViewsManager views, ECSManagerSystem world,
    TimeManager timers, TutorialManager tutorials, SignalBus signalBus, Lifetime lifetime) : IInitializable, ILayerSteps
{
    private const string Timer = nameof(CompletedActionTypeEnum.BonusEquipmentItemSpawn);

    /// <summary>Seconds that the player has to close the upgrade window before the equipment appears.</summary>
    private const double SecondsToClose = 3;

    private bool _isOut;

    /// <summary>The equipment that waits for the player and its place, or null.</summary>
    public (BonusEquipmentPoolItem Equipment, Vector3 Place)? Item { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(Pick, lifetime);
        signalBus.Subscribe<TutorialCompletionSignal>(OnTutorialCompleted, lifetime);
        signalBus.Subscribe<UpgradeElementItemSignal>(OnUpgrade, lifetime);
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
        Await(draw.PickSeconds());
    }

    private void Await(double seconds) => signalBus.Fire(new RegisterTimeSignal
    {
        UID = Timer,
        ParentUID = Timer,
        Id = CompletedActionTypeEnum.BonusEquipmentItemSpawn,
        Duration = seconds,
    });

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

    private void OnUpgrade(UpgradeElementItemSignal signal)
    {
        if (_isOut || signal.UpgradeType != UpgradeTypeEnum.StorageCapacity || upgrades.GetUpgradeLevel(UpgradeTypeEnum.StorageCapacity) != 1) return;
        signalBus.Fire(new RemoveTimeSignal { GUID = Timer, CompletedActionTypeID = CompletedActionTypeEnum.BonusEquipmentItemSpawn });
        Await(SecondsToClose);
    }

    private void Pick()
    {
        if (_isOut) Item = draw.Pick(isFirst: upgrades.GetUpgradeLevel(UpgradeTypeEnum.StorageCapacity) <= 1);
    }

    private void Start(SystemTypeEnum system, ISystemParameters parameters) => world.StartScenario(new Scenario((system, parameters)));
}
