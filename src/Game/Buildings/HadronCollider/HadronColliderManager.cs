/*
 * Supplies what ProducingMachine needs to run as the collider: its structure, timer kind, save
 * place, choice of blueprints and window.
 */
namespace Quenvell.Game;

/// <summary>The machine that makes isotopes.</summary>
public sealed class HadronColliderManager(MachineServices services, Lifetime lifetime) : ProducingMachine(
    services, lifetime, StructureTypeEnum.HadronColliderStructure, CompletedActionTypeEnum.HadronColliderProduction,
    SaveFileEnum.HadronCollider, SaveKeysEnum.HadronColliderManager)
{
    public override IEnumerable<BlueprintSO> Choice => Services.Blueprints.GetUnlockedIsotopeBlueprints();

    /// <summary>
    /// The mixer shares this window, so the flag is what selects the collider.
    /// </summary>
    public override void OpenWindow() => Services.SignalBus.Fire(new ParticleColliderWindowSignal { Hadron = true });
}
