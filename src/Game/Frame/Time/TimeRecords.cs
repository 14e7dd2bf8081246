namespace Quenvell.Data;

public sealed class TimeData
{
    public string GUID = "";

    /// <summary>The owner of the timer. A boost changes all timers of an owner.</summary>
    public string? ParentGUID;

    public CompletedActionTypeEnum CompletedActionType;

    /// <summary>Unix time in seconds.</summary>
    public double TimestampStart;

    /// <summary>Unix time in seconds.</summary>
    public double TimestampEnd;

    /// <summary>Whether a boost has changed the end.</summary>
    public bool IsModified;

    /// <summary>Whether the timer is paused.</summary>
    public bool IsStopped;
}

/// <summary>A factor on the speed of an owner's timers, for a limited time.</summary>
public sealed class BoostTimeData
{
    public string ParentUID = "";

    public StructureTypeEnum StructureType;

    public bool IsActive;

    /// <summary>Unix time in seconds.</summary>
    public double StartTimeBoost;

    /// <summary>Unix time in seconds.</summary>
    public double EndTimeBoost;

    /// <summary>Factor on the speed. The value 1 means no boost.</summary>
    public double BoostValue;
}
