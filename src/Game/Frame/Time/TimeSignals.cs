namespace Quenvell.Game;

/// <summary>The player is gone: the window is minimised or closed, or the machine has slept. It is told once, and he may never come back.</summary>
public sealed class GamePauseSignal
{
    /// <summary>When he was last there, which a machine that slept can only tell afterwards.</summary>
    public DateTimeOffset Since;
}

/// <summary>The player is back, and the game goes on.</summary>
public sealed class GameResumeSignal;

/// <summary>Starts a timer of so many seconds of the wall clock.</summary>
public sealed class RegisterTimeSignal
{
    public string UID = "";

    public string? ParentUID;

    public CompletedActionTypeEnum Id;

    public double Duration;

    /// <summary>In Unix seconds, for what follows from something that ended while nobody played. Null is now.</summary>
    public double? Since;
}

/// <summary>A timer has ended.</summary>
public sealed class UpdateTimeSignal
{
    public string GUID = "";

    public string? ParentUID;

    public CompletedActionTypeEnum Id;

    /// <summary>When, in Unix seconds. After an absence that is long ago.</summary>
    public double Ended;
}

/// <summary>Cancels timers; they never end.</summary>
public sealed class RemoveTimeSignal
{
    public string GUID = "";

    public CompletedActionTypeEnum CompletedActionTypeID;
}

/// <summary>Holds a timer or lets it run on.</summary>
public sealed class StopTimeSignal
{
    public string Guid = "";

    public bool IsStopped;

    public bool ResetTimestampEnd;
}

/// <summary>Ends a timer now.</summary>
public sealed class SpeedUpTimeSignal
{
    public string Guid = "";

    public CompletedActionTypeEnum Id;
}

/// <summary>Lets all timers of an owner run faster for some seconds.</summary>
public sealed class BoostTimeSignal
{
    public string ParentUID = "";

    public double Duration;

    public double Value;
}

/// <summary>Shows the timers of a name to a developer.</summary>
public sealed class ModifyTimeSignal
{
    public string GUID = "";

    public CompletedActionTypeEnum Id;

    public double ModifierValue;

    public double ModifierTimeValue;
}
