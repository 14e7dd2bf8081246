namespace Quenvell.Game;

/// <summary>Explains how the first of the six numbers is found.</summary>
internal sealed class EntropyLesson(
    EntropyManager entropy, StructureMediator structures, SignalBus signalBus, Lifetime lifetime)
    : PurchaseLesson(
        GameEntityTypeEnum.Entropy, StructureTypeEnum.EntropyStructure, TutorialTypeEnum.UnlockVantorNumberTutorial,
        structures, signalBus, lifetime)
{
    protected override bool CanBuy => entropy is { VantorPlayerNumber: 1 } && entropy.CanClaim();
}
