namespace Quenvell.Game;

/// <summary>Explains how the first of the six numbers is found.</summary>
internal sealed class EntropyLesson(
    EntropyManager entropy, StructureMediator structures, QuestMediator quests, TutorialManager tutorials, TutorialCompletion completion, SignalBus signalBus, Lifetime lifetime)
    : PurchaseLesson(
        GameEntityTypeEnum.Entropy, StructureTypeEnum.EntropyStructure, TutorialTypeEnum.UnlockVantorNumberTutorial, MissionIDTypeEnum.Quest002Mission01,
        structures, quests, tutorials, completion, signalBus, lifetime)
{
    protected override bool CanBuy => entropy is { VantorPlayerNumber: 1 } && entropy.CanClaim();

    protected override bool IsBought => entropy.VantorPlayerNumber > 1;
}
