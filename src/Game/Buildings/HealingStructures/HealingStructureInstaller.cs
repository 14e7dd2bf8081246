/*
 * Binds the med pod's settings, its healing system, its painter and its scene file, and declares
 * the signal that links healing to its display.
 */
namespace Quenvell.Game;

public sealed class HealingStructureInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StructureSiteSO>("HealingStructures/HealingStructureSite");
        bind.Settings<HealingStructureCollectModel>("HealingStructures/HealingStructureCollectModel");
        bind.Settings<HealingStructureAnimationFramesSO>("HealingStructures/HealingStructureAnimationFramesSO");
        bind.Single<HealingStructureCollectSystem>();
        bind.Single<MedPodPainter>();
        bind.World("HealingStructures/HealingStructure.xml");
    }

    /// <summary>
    /// HealingStructureCollectSystem fires this signal and MedPodView subscribes to it.
    /// </summary>
    public void DeclareSignals(SignalBus signals) => signals.Declare<PlayerHealedSignal>();
}
