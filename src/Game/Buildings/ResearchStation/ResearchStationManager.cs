/*
 * Tells BlueprintMachine what is particular to research: which blueprints there are, what they
 * cost, how long they take, which window opens and what finished work yields.
 */
namespace Quenvell.Game;

/// <summary>The machine that researches blueprints. A blueprint costs as much as a hundred portions of its product.</summary>
public sealed class ResearchStationManager(MachineServices services, Lifetime lifetime) : BlueprintMachine(
    services, lifetime, StructureTypeEnum.ResearchStationStructure, CompletedActionTypeEnum.ResearchStationProduction,
    SaveFileEnum.ResearchStation, SaveKeysEnum.ResearchStationManager)
{
    private const int CostMultiplier = 100;

    public override IEnumerable<BlueprintSO> Choice => Services.Blueprints.GetBlueprints();

    /// <summary>
    /// The multiplier has no effect on cost or time, so a caller may pass any number.
    /// </summary>
    public override Dictionary<ResourceTypeEnum, int> CostOf(BlueprintSO blueprint, int multiplier) => blueprint.CostOf(CostMultiplier);

    public override double SecondsFor(BlueprintSO blueprint, int multiplier) => blueprint.ResearchTime;

    public override void OpenWindow() => Services.SignalBus.Fire(WindowSignal.Open(WindowTypeEnum.ResearchStationWindow));

    protected override void Deliver(BlueprintSO blueprint, int multiplier, double ended)
    {
        // The unlock goes first because listeners of the second signal, such as the window, ask
        // whether the blueprint is unlocked.
        Services.SignalBus.Fire(new BlueprintUnlockSignal(blueprint.Type));
        Services.SignalBus.Fire(new ResearchStationProductionCompletedSignal { BlueprintType = blueprint.Type });
    }
}
