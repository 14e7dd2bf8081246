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

    /// <summary>So much of it has passed already, for what began while nobody was there.</summary>
    public double Elapsed;
}

/// <summary>A timer has ended.</summary>
public sealed class UpdateTimeSignal
{
    public string GUID = "";

    public string? ParentUID;

    public CompletedActionTypeEnum Id;

    /// <summary>It ended so many seconds ago, while nobody was there to hear of it.</summary>
    public double Late;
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
