/*
 * Registers the storage manager, declares its collect and unload signals, and connects them to
 * mission progress and to an effect.
 */
namespace Quenvell.Game;

public sealed class PlayerStorageInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<PlayerStorageManager>();
        bind.Effect<PlayerStorageUnloadSignal>(static (effects, signal) => effects.Collect(signal.Resources, Vector3.Zero));
        // Particles without the mission's target resource yield 0, while a signal with 3 of it
        // yields 3.
        bind.Mission<PlayerStorageCollectSignal>(MissionTypeEnum.CollectResourceToStorage, static (mission, signal) =>
            signal.Resources.GetValueOrDefault(mission.TargetMissionResourceType));
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<PlayerStorageCollectSignal>(optional: true);
        signals.Declare<PlayerStorageUnloadSignal>();
    }
}
