namespace Quenvell.Game;

public sealed class TimeInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<BoostTimeController>();
        bind.SingleWithInterfaces<TimeManager>();
        bind.Hud(HudPlaceEnum.Corner, "Time/Booster2.xml", order: 10);
        bind.Hud(HudPlaceEnum.Corner, "Time/Booster4.xml", order: 11);
        bind.Hud(HudPlaceEnum.Corner, "Time/Booster10.xml", order: 12);
        bind.World("Time/BoostBorder.xml");
    }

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
