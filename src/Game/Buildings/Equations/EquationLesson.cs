/*
 * Ties the tutorial about buying an equation to the equation structure, for as long as the first
 * one is unsolved and affordable.
 */
namespace Quenvell.Game;

/// <summary>Explains how the first equation is solved.</summary>
internal sealed class EquationLesson(
    EquationManager equations, StructureMediator structures, SignalBus signalBus, Lifetime lifetime)
    : PurchaseLesson(
        GameEntityTypeEnum.Equations, StructureTypeEnum.EquationStructure, TutorialTypeEnum.UnlockEquationTutorial,
        structures, signalBus, lifetime)
{
    /// <summary>
    /// The list pattern also fails on an empty list, so nothing is due before equations are loaded.
    /// </summary>
    protected override bool CanBuy => equations.EquationDataList is [{ IsClaimed: false }, ..] && equations.CanClaim();
}
