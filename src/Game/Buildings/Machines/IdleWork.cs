namespace Quenvell.Game;

/// <summary>A machine without work, and what it could begin at once.</summary>
public sealed record IdleWork(BlueprintMachine Machine, ResourceTypeEnum Product)
{
    /// <summary>Why he should.</summary>
    public string Reason { get; init; } = $"Everything for {ResourceTexts.NameOf(Product)} is there";

    /// <summary>How much of it is needed; 0 if any amount will do.</summary>
    public int Missing { get; init; }

    /// <summary>So many other machines have no work either.</summary>
    public int Others { get; init; }
}
