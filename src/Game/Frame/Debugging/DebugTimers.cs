namespace Quenvell.Game;

/// <summary>Brings about what one would have to wait for.</summary>
internal sealed class DebugTimers(TimeManager time, SignalBus signalBus)
{
    public void EndAll()
    {
        foreach (var timer in time.TimeDataList.ToArray()) signalBus.Fire(new SpeedUpTimeSignal { Guid = timer.GUID, Id = timer.CompletedActionType });
    }
}
