namespace Quenvell.Game;

public sealed class TimeInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind) => bind.Single<TimeManager>();

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<GamePauseSignal>(optional: true);
        signals.Declare<GameResumeSignal>(optional: true);
        signals.Declare<RegisterTimeSignal>();
        signals.Declare<UpdateTimeSignal>();
        signals.Declare<RemoveTimeSignal>();
        signals.Declare<StopTimeSignal>();
        signals.Declare<SpeedUpTimeSignal>();
        signals.Declare<BoostTimeSignal>();
        signals.Declare<ModifyTimeSignal>();
    }
}
