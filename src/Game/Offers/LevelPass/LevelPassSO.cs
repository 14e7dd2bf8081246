namespace Quenvell.Data;

/// <summary>The level pass.</summary>
public sealed class LevelPassSO
{
    /// <summary>What each level pays, from 1 on without a gap.</summary>
    public Dictionary<int, LevelPassSOElement> LevelPassSOElement { get; set; } = [];
}
