namespace Quenvell.Game;

/// <summary>
/// Lets a piece of equipment appear somewhere in the quantum layers now and then, and one as soon as the player has learned to carry more: he has far to
/// fly then. It moves on with each layer, and waits there until he has earned it.
/// </summary>
public sealed class BonusPlayerEquipmentSpawnerManager(
    BonusEquipmentDraw draw, PlayerEquipmentManager equipment, GameECSViewsManager views, ECSManagerSystem world, TimeManager timeManager,
    TutorialManager tutorials, SignalBus signalBus, Lifetime lifetime) : IInitializable, ILayerSteps
{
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
            Duration = draw.PickSeconds(),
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
        if (signal.TutorialType == TutorialTypeEnum.StorageUpgradeTutorial && !_isOut)
            signalBus.Fire(new SpeedUpTimeSignal { Guid = Timer, Id = CompletedActionTypeEnum.BonusEquipmentItemSpawn });
    }

    private void Pick()
    {
        if (_isOut) Item = draw.Pick();
    }

    private void Start(SystemTypeEnum system, ISystemParameters parameters) => world.StartScenario(new Scenario((system, parameters)));
}
