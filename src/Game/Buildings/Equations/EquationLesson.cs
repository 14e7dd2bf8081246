namespace Quenvell.Game;

/// <summary>Explains how the first equation is solved.</summary>
internal sealed class EquationLesson(
    EquationManager equations, StructureMediator structures, QuestMediator quests, TutorialManager tutorials, TutorialCompletion completion, SignalBus signalBus, Lifetime lifetime)
    : PurchaseLesson(
        GameEntityTypeEnum.Equations, StructureTypeEnum.EquationStructure, TutorialTypeEnum.UnlockEquationTutorial, MissionIDTypeEnum.Quest003Mission01,
        structures, quests, tutorials, completion, signalBus, lifetime)
{
    protected override bool CanBuy => equations.EquationDataList is [{ IsClaimed: false }, ..] && equations.CanClaim();

    protected override bool IsBought => equations.EquationDataList is [{ IsClaimed: true }, ..];
}
