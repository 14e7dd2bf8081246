/*
 * Works out which lessons are due from the fields near the player, and stops a running one when
 * the player leaves the field that gave the reason for it. Proximity signals maintain a list of
 * near fields. FindDue derives the lessons from this list and from the present state of quests,
 * upgrades and prices, so no result is stored that could become outdated. Initialize must run
 * first, since the list stays empty without its subscription.
 */
using static Quenvell.Data.MissionIDTypeEnum;
using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Game;

/// <summary>Starts lessons about what the player can do at a field. A lesson stops when the player leaves.</summary>
internal sealed class FieldLessons(
    GenericFieldsManager fields, MagneticFieldSupplies gluonFields, MagneticFieldUpgrades upgrades,
    FieldAutomation automation, QuestMediator quests, TutorialManager tutorials, SignalBus signalBus, Lifetime lifetime)
    : ITutorialReason, ITutorialPlace, IInitializable
{
    private readonly List<HotSpotData> _near = [];

    TutorialStepCustomActionTypeEnum ITutorialPlace.Type => TutorialStepCustomActionTypeEnum.ShowGluonStock;

    public void Initialize() => signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);

    /// <summary>
    /// Appends without clearing the list, and two near fields of the same kind can add the same
    /// lesson twice.
    /// </summary>
    public void FindDue(List<TutorialTypeEnum> due)
    {
        foreach (var field in _near)
        {
            if (field.FieldType == HotSpotFieldTypeEnum.Magnetic) FindAtGluonField(field, due);
            else FindAtGravityField(field, due);
        }
    }

    /// <summary>Returns the place of the field's label, which shows the stock.</summary>
    Vector3? ITutorialPlace.FindPlace() =>
        _near.Find(static field => field.FieldType == HotSpotFieldTypeEnum.Magnetic) is { } field ? FieldDiegetic.PlaceOf(field) : null;

    private void FindAtGravityField(HotSpotData field, List<TutorialTypeEnum> due)
    {
        // Depends on progress alone and not on the field, so near any gravity field it is due from
        // the end of the welcome lesson until the mission is completed.
        if (tutorials.IsTutorialDone(WelcomeTutorial) && !quests.IsCompleted(Quest001Mission02)) due.Add(GravityFieldUpgradeTutorial);
        if (CanAddGraviton(field)) due.Add(BuildingGravitonOnGravityTutorial);
        if (CanAddString(field)) due.Add(BuildingCosmicStringOnGravityTutorial);
    }

    private void FindAtGluonField(HotSpotData field, List<TutorialTypeEnum> due)
    {
        if (upgrades.HasStock(field)) due.Add(StockIntroductionTutorial);
        if (quests.IsCompleted(Quest002Mission01) && gluonFields.CanFeed(field.OwnerUID)) due.Add(GluonFieldUnloadTutorial);
        if (CanAddGraviton(field)) due.Add(BuildingGravitonOnGluonTutorial);
        if (quests.IsCompleted(Quest003Mission03) && upgrades.HighestStockLevel == 0 && upgrades.CanBuy(field, MagneticFieldsUpgradeTypeEnum.Stock))
            due.Add(GluonFieldUpgradeStockTutorial);
        if (CanAddString(field)) due.Add(BuildingCosmicStringOnGluonTutorial);
    }

    private bool CanAddGraviton(HotSpotData field) => quests.IsClaimed(Quest003Mission01) && automation.CanPay(StructureTypeEnum.Graviton, field);

    /// <summary>Cosmic strings are explained only until the missions about them are completed.</summary>
    private bool CanAddString(HotSpotData field) => !quests.IsCompleted(Quest006Mission04) && !quests.IsCompleted(Quest006Mission05)
        && automation.CanPay(StructureTypeEnum.ConveyorBelt, field);

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType is not (GameEntityTypeEnum.GravityField or GameEntityTypeEnum.MagneticField)) return;
        if (signal.HasEntered)
        {
            // A UID that belongs to no known field is ignored.
            if (fields.GetHotSpotDataByGUID(signal.UID).HotSpot is { } entered) _near.Add(entered);
            return;
        }

        // If the player has already done what the lesson asks for, the lesson continues after they leave.
        List<TutorialTypeEnum> before = [], after = [];
        // Must run before the removal, because the difference between both lists shows what was
        // due only because of this field. With two gravity fields near, leaving one keeps the
        // upgrade lesson in both lists, so it goes on; leaving the second drops it from the later
        // list, which stops it.
        FindDue(before);
        _near.RemoveAll(field => field.OwnerUID == signal.UID);
        FindDue(after);
        var current = tutorials.CurrentTutorial;
        if (tutorials.IsTutorialStarted && before.Contains(current) && !after.Contains(current))
            signalBus.Fire(new StopTutorialSignal { TutorialType = current });
    }
}
