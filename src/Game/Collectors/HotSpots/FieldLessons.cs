using static Quenvell.Data.MissionIDTypeEnum;
using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Game;

/// <summary>
/// Starts lessons about what the player can do at the field that they visit, or as soon as they have the resources for it. A lesson stops when the player
/// leaves, and the next one waits for a moment.
/// </summary>
internal sealed class FieldLessons(
    GravityFieldsManager gravityFields, MagneticFieldSupplies gluonFields, MagneticFieldUpgrades upgrades, FieldAutomation automation, FieldMission mission,
    QuestMediator quests, ResourcesMediator wallet, TutorialManager tutorials, SignalBus signalBus, Lifetime lifetime, GameTime time)
    : ITutorialReason, IInitializable
{
    /// <summary>Pause after a lesson, so that the player can see its result.</summary>
    private const double SecondsToLook = 6;

    private HotSpotData? _visited;
    private double _restsUntil = double.NegativeInfinity;

    public void Initialize()
    {
        signalBus.Subscribe<FieldVisitSignal>(OnVisit, lifetime);
        signalBus.Subscribe<TutorialCompletionSignal>(() => _restsUntil = time.Elapsed + SecondsToLook, lifetime);
    }

    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (_visited is not { } field) return;
        if (upgrades.HasStock(field)) due.Add(StockIntroductionTutorial); // Explains what the player has just bought, so this lesson doesn't wait.
        if (time.Elapsed < _restsUntil) return;
        if (field.FieldType == HotSpotFieldTypeEnum.Magnetic) FindAtGluonField(field, due);
        else FindAtGravityField(field, due);
    }

    private void FindAtGravityField(HotSpotData field, List<TutorialTypeEnum> due)
    {
        if (tutorials.IsTutorialDone(WelcomeTutorial) && !quests.IsCompleted(Quest001Mission02) && gravityFields.CanUpgrade(field))
            due.Add(GravityFieldUpgradeTutorial);
        if (CanAutomate(StructureTypeEnum.Graviton, field)) due.Add(BuildingGravitonOnGravityTutorial);
        if (CanAutomate(StructureTypeEnum.ConveyorBelt, field)) due.Add(BuildingCosmicStringOnGravityTutorial);
    }

    private void FindAtGluonField(HotSpotData field, List<TutorialTypeEnum> due)
    {
        if (quests.IsCompleted(Quest002Mission01) && gluonFields.CanFeed(field.OwnerUID) && !gluonFields.IsFoodCarried(field.OwnerUID))
            due.Add(GluonFieldUnloadTutorial);
        if (CanAutomate(StructureTypeEnum.Graviton, field)) due.Add(BuildingGravitonOnGluonTutorial);
        if (upgrades.HighestStockLevel == 0 && mission.FindAt(field).Upgrade && upgrades.CanBuy(field, MagneticFieldsUpgradeTypeEnum.Stock))
            due.Add(GluonFieldUpgradeStockTutorial);
        if (CanAutomate(StructureTypeEnum.ConveyorBelt, field)) due.Add(BuildingCosmicStringOnGluonTutorial);
    }

    /// <summary>
    /// Returns true only if the mission wants the helper at this field, so that the player doesn't spend resources that they need elsewhere. Cosmic strings are
    /// explained only until the missions about them are completed.
    /// </summary>
    private bool CanAutomate(StructureTypeEnum structure, HotSpotData field)
    {
        if (structure == StructureTypeEnum.ConveyorBelt && (quests.IsCompleted(Quest006Mission04) || quests.IsCompleted(Quest006Mission05))) return false;
        return automation.CanBuild(structure, field) && mission.FindAt(field).Helper
            && wallet.CheckIfPlayerHasRequiredResources(automation.GetPrice(structure, field));
    }

    private void OnVisit(FieldVisitSignal signal)
    {
        // If the player has already done what the lesson asks for, the lesson continues after they leave.
        List<TutorialTypeEnum> due = [];
        if (tutorials.IsTutorialStarted) FindDue(due);
        _visited = signal.HotSpotData;
        _restsUntil = double.NegativeInfinity;
        if (due.Contains(tutorials.CurrentTutorial)) signalBus.Fire(new StopTutorialSignal { TutorialType = tutorials.CurrentTutorial });
    }
}
