namespace Quenvell.Data;

/// <summary>How income is calculated, and for how long.</summary>
public readonly record struct AutomationEvaluationSettings
{
    /// <summary>In seconds.</summary>
    public float EvaluationDuration { get; init; }

    /// <summary>A fixed number of cycles, or 0 to calculate the number from the time.</summary>
    public int OverWriteEvaluatedCyclesCount { get; init; }

    /// <summary>The longest time that counts, in seconds.</summary>
    public float MaxEvaluatedDuration { get; init; }

    public AutomationTypeEnum AutomationType { get; init; }
}
