namespace Quenvell.Game;

/// <summary>
/// Sent once when the window is minimised or closed, or after the computer has slept. There may be no <see cref="GameResumeSignal"/> after it.
/// </summary>
public sealed class GamePauseSignal
{
    /// <summary>When the player left. After the computer has slept, this is before the signal.</summary>
    public DateTimeOffset Since;
}

/// <summary>Sent when the player returns and the game continues.</summary>
public sealed class GameResumeSignal;

/// <summary>Starts a timer. The duration is in seconds of real time.</summary>
public sealed class RegisterTimeSignal
{
    public string UID = "";

    public string? ParentUID;

    public CompletedActionTypeEnum Id;

    public double Duration;

    /// <summary>Start as Unix time in seconds, for a timer that follows one which ended during an absence. Null means now.</summary>
    public double? Since;
}

public sealed class UpdateTimeSignal
{
    public string GUID = "";

    public string? ParentUID;

    public CompletedActionTypeEnum Id;

    /// <summary>Unix time in seconds when the timer ended. After an absence this can be long ago.</summary>
    public double Ended;
}

/// <summary>Removes timers without completing their actions.</summary>
public sealed class RemoveTimeSignal
{
    public string GUID = "";

    public CompletedActionTypeEnum CompletedActionTypeID;
}

/// <summary>Pauses or resumes a timer.</summary>
public sealed class StopTimeSignal
{
    public string Guid = "";

    public bool IsStopped;

    public bool ResetTimestampEnd;
}

public sealed class SpeedUpTimeSignal
{
    public string Guid = "";

    public CompletedActionTypeEnum Id;
}

/// <summary>Speeds up all timers of an owner. The duration is in seconds.</summary>
public sealed class BoostTimeSignal
{
    public string ParentUID = "";

    public double Duration;

    public double Value;
}

/// <summary>Writes the timers with this name to the log.</summary>
public sealed class ModifyTimeSignal
{
    public string GUID = "";

    public CompletedActionTypeEnum Id;

    public double ModifierValue;

    public double ModifierTimeValue;
}
