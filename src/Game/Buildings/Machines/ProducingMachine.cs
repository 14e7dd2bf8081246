/*
 * Leaves choice and window to its subclasses and settles only the delivery, which BlueprintMachine
 * calls once the finished work is cleared and saved.
 */
namespace Quenvell.Game;

/// <summary>A machine that turns resources into others.</summary>
public abstract class ProducingMachine(
    MachineServices services, Lifetime lifetime, StructureTypeEnum structure, CompletedActionTypeEnum timer, SaveFileEnum saveFile, SaveKeysEnum saveKey)
    : BlueprintMachine(services, lifetime, structure, timer, saveFile, saveKey)
{
    /// <summary>
    /// Passes on when the work ended, which can be long before now.
    /// </summary>
    protected override void Deliver(BlueprintSO blueprint, int multiplier, double ended) => Services.Boosters.Pay(blueprint.ProductsOf(multiplier), ended);
}
