namespace Quenvell.Game;

/// <summary>Ends, adds, speeds up and logs timers for tests.</summary>
internal sealed class DebugTimers(TimeManager timers, SignalBus signalBus)
{
    /// <summary>Name and owner of the timer that is added for tests.</summary>
    private const string Own = "debug";

    public void EndAll()
    {
        foreach (var timer in timers.TimeDataList.ToArray()) signalBus.Fire(new SpeedUpTimeSignal { Guid = timer.GUID, Id = timer.CompletedActionType });
    }

    public void Add() => signalBus.Fire(new RegisterTimeSignal
    {
        UID = Own, ParentUID = Own, Id = CompletedActionTypeEnum.StarExplosion, Duration = TimeUtils.SecondsInMinute,
    });

    /// <summary>Doubles the speed of all timers for a minute.</summary>
    public void BoostAll()
    {
        foreach (var owner in timers.TimeDataList.Select(static timer => timer.ParentGUID).OfType<string>().Where(static owner => owner.Length > 0).Distinct()
            .ToArray())
        {
            signalBus.Fire(new BoostTimeSignal { ParentUID = owner, Duration = TimeUtils.SecondsInMinute, Value = 2 });
        }
    }

    public void LogAll()
    {
        foreach (var name in timers.TimeDataList.Select(static timer => timer.GUID).Distinct()) signalBus.Fire(new ModifyTimeSignal { GUID = name });
    }
}
