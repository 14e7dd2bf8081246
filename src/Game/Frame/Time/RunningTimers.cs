namespace Quenvell.Game;

/// <summary>
/// The running timers in the order of their registration. Finds them by name without searching all of them, since each graviton, field and load of a cosmic
/// string has some.
/// </summary>
internal sealed class RunningTimers
{
    private readonly List<TimeData> _all;
    private readonly Dictionary<string, List<TimeData>> _byGuid = [];

    /// <param name="all">The saved list. From now on only this object changes it.</param>
    public RunningTimers(List<TimeData> all)
    {
        _all = all;
        foreach (var timer in all) Name(timer);
    }

    public TimeData? Find(string guid) => _byGuid.TryGetValue(guid, out var timers) ? timers[0] : null;

    public TimeData? Find(string guid, CompletedActionTypeEnum kind) =>
        _byGuid.TryGetValue(guid, out var timers) ? timers.Find(kind, static (timer, kind) => timer.CompletedActionType == kind) : null;

    public bool Contains(TimeData timer) => _byGuid.TryGetValue(timer.GUID, out var timers) && timers.Contains(timer);

    public void Add(TimeData timer)
    {
        _all.Add(timer);
        Name(timer);
    }

    /// <summary>Removes all timers with this name.</summary>
    public void Remove(string guid, CompletedActionTypeEnum kind)
    {
        while (Find(guid, kind) is { } timer)
        {
            _all.RemoveAt(PlaceOf(timer));
            _byGuid[guid].Remove(timer);
            if (_byGuid[guid].Count == 0) _byGuid.Remove(guid);
        }
    }

    /// <summary>Compares references only, which takes a fraction of the time that the list's own search does.</summary>
    private int PlaceOf(TimeData timer)
    {
        var place = 0;
        while (!ReferenceEquals(_all[place], timer)) place++;
        return place;
    }

    private void Name(TimeData timer)
    {
        if (!_byGuid.TryGetValue(timer.GUID, out var timers)) _byGuid[timer.GUID] = timers = new List<TimeData>(1);
        timers.Add(timer);
    }
}
