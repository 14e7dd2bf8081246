/*
 * Gives ProducingMachine the mixer's structure, action and save keys, offers only unlocked
 * compound recipes, and opens the window by firing ParticleColliderWindowSignal.
 */
namespace Quenvell.Game;

/// <summary>The machine that makes compounds.</summary>
public sealed class MixerManager(MachineServices services, Lifetime lifetime) : ProducingMachine(
    services, lifetime, StructureTypeEnum.MixerStructure, CompletedActionTypeEnum.MixerProduction, SaveFileEnum.Mixer, SaveKeysEnum.MixerManager)
{
    public override IEnumerable<BlueprintSO> Choice => Services.Blueprints.GetUnlockedCompoundBlueprints();

    public override void OpenWindow() => Services.SignalBus.Fire<ParticleColliderWindowSignal>();
}
