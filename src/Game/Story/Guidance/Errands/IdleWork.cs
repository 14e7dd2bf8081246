namespace Quenvell.Game;

/// <summary>A machine without work, and what it could start at once.</summary>
public sealed record IdleWork(BlueprintMachine Machine, ResourceTypeEnum Product)
{
    /// <summary>Why the player should start this work now. Null if there is no particular reason.</summary>
    public string? Reason { get; init; }

    /// <summary>Amount of the product that the player needs, or 0 for any amount.</summary>
    public int Missing { get; init; }

    /// <summary>Number of other machines without work.</summary>
    public int Others { get; init; }
}
