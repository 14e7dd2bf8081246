using static Quenvell.Data.MissionIDTypeEnum;
using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Game;

/// <summary>
/// Explains to a player who stands at a field what he can do there now. Who comes too poor hears of it as soon as he has enough; who
/// leaves is left in peace.
/// </summary>
internal sealed class FieldLessons(
    MagneticFieldsManager gluonFields, FieldAutomation automation, QuestMediator quests, ResourcesMediator resources,
    TutorialManager tutorials, SignalBus signalBus, Lifetime lifetime) : ITutorialReason, ITutorialPlace, IInitializable
{
    private HotSpotData? _visited;

    TutorialStepCustomActionTypeEnum ITutorialPlace.Type => TutorialStepCustomActionTypeEnum.ShowGluonStock;

    public void Initialize() => signalBus.Subscribe<FieldVisitSignal>(OnVisit, lifetime);

    public IEnumerable<TutorialTypeEnum> FindDue()
    {
        if (_visited is not { } field) return [];
        return field.FieldType == HotSpotFieldTypeEnum.Magnetic ? AtGluonField(field) : AtGravityField(field);
    }

    Vector3? ITutorialPlace.FindPlace() => _visited?.Place;

    private IEnumerable<TutorialTypeEnum> AtGravityField(HotSpotData field)
    {
        if (tutorials.IsTutorialDone(WelcomeTutorial) && !IsCompleted(Quest001Mission02)) yield return GravityFieldUpgradeTutorial;
        if (CanAutomate(StructureTypeEnum.Graviton, field)) yield return BuildingGravitonOnGravityTutorial;
        if (CanAutomate(StructureTypeEnum.ConveyorBelt, field)) yield return BuildingCosmicStringOnGravityTutorial;
    }

    private IEnumerable<TutorialTypeEnum> AtGluonField(HotSpotData field)
    {
        if (IsCompleted(Quest002Mission01) && gluonFields.CanFeed(field.OwnerUID)) yield return GluonFieldUnloadTutorial;
        if (CanAutomate(StructureTypeEnum.Graviton, field)) yield return BuildingGravitonOnGluonTutorial;
        if (gluonFields.HighestStockLevel > 0) yield return StockIntroductionTutorial;
        else if (IsCompleted(Quest003Mission03) && gluonFields.CanBuy(field, MagneticFieldsUpgradeTypeEnum.Stock)) yield return GluonFieldUpgradeStockTutorial;
        if (CanAutomate(StructureTypeEnum.ConveyorBelt, field)) yield return BuildingCosmicStringOnGluonTutorial;
    }

    private bool IsCompleted(MissionIDTypeEnum mission) => quests.GetMissionByType(mission) is { IsCompleted: true };

    /// <summary>The strings are explained only until the missions about them are done.</summary>
    private bool CanAutomate(StructureTypeEnum structure, HotSpotData field) =>
        automation.CanBuild(structure, field)
        && resources.CheckIfPlayerHasRequiredResources(automation.GetPrice(structure, field))
        && !(structure == StructureTypeEnum.ConveyorBelt && (IsCompleted(Quest006Mission04) || IsCompleted(Quest006Mission05)));

    private void OnVisit(FieldVisitSignal signal)
    {
        // Who has done what the lesson is about may hear the rest of it on his way.
        var isAbandoned = tutorials.IsTutorialStarted && FindDue().Contains(tutorials.CurrentTutorial);
        _visited = signal.HotSpotData;
        if (isAbandoned) signalBus.Fire(new StopTutorialSignal { TutorialType = tutorials.CurrentTutorial });
    }
}
