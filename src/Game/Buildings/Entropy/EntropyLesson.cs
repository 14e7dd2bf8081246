namespace Quenvell.Game;

/// <summary>Explains how the first of the six numbers is found.</summary>
internal sealed class EntropyLesson(
    EntropyManager entropy, StructureMediator structures, TutorialManager tutorials, SignalBus signalBus, Lifetime lifetime)
    : PurchaseLesson(
        GameEntityTypeEnum.Entropy, StructureTypeEnum.EntropyStructure, TutorialTypeEnum.UnlockVantorNumberTutorial,
        structures, tutorials, signalBus, lifetime)
{
    protected override bool CanBuy => entropy is { VantorPlayerNumber: 1 } && entropy.CanClaim();
}
