/*
 * Declares on the given bus the signals for registering, updating, removing, stopping, speeding
 * up, boosting and modifying times, without subscribing to them.
 */
namespace Quenvell.Game;

public sealed class TimeInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<RegisterTimeSignal>();
        signals.Declare<UpdateTimeSignal>();
        signals.Declare<RemoveTimeSignal>();
        signals.Declare<StopTimeSignal>();
        signals.Declare<SpeedUpTimeSignal>();
        signals.Declare<BoostTimeSignal>();
        signals.Declare<ModifyTimeSignal>();
    }
}
