namespace Quenvell.Data;

/// <summary>A running timer.</summary>
public sealed class TimeData
{
    public string GUID = "";

    /// <summary>Whose timer it is. A boost works on all timers of an owner.</summary>
    public string? ParentGUID;

    public CompletedActionTypeEnum CompletedActionType;

    /// <summary>In Unix seconds.</summary>
    public double TimestampStart;

    /// <summary>In Unix seconds.</summary>
    public double TimestampEnd;

    /// <summary>A boost has moved the end.</summary>
    public bool IsModified;

    /// <summary>Held: it does not end.</summary>
    public bool IsStopped;
}

/// <summary>How much faster the timers of an owner run, and until when.</summary>
public sealed class BoostTimeData
{
    public string ParentUID = "";

    public StructureTypeEnum StructureType;

    public bool IsActive;

    /// <summary>In Unix seconds.</summary>
    public double StartTimeBoost;

    /// <summary>In Unix seconds.</summary>
    public double EndTimeBoost;

    /// <summary>1 is no boost.</summary>
    public double BoostValue;
}
