/*
 * Binds the system that reports the player's proximity to objects, and declares the signal that it
 * fires.
 */
namespace Quenvell.Game;

public sealed class GameEntityInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<GameEntityProximityDetectionSystem>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<GameEntityProximityDetectionSignal>();
    }
}
