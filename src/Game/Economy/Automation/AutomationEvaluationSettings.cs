namespace Quenvell.Data;

/// <summary>For how long, and in which way, income is reckoned.</summary>
public readonly record struct AutomationEvaluationSettings
{
    /// <summary>Seconds.</summary>
    public float EvaluationDuration { get; init; }

    /// <summary>So many cycles, whatever the time; 0 reckons them.</summary>
    public int OverWriteEvaluatedCyclesCount { get; init; }

    /// <summary>No more seconds than these count.</summary>
    public float MaxEvaluatedDuration { get; init; }

    public AutomationTypeEnum AutomationType { get; init; }
}
