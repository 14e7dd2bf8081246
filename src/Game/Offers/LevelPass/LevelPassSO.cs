namespace Quenvell.Data;

public sealed class LevelPassSO
{
    /// <summary>The rewards of each level. Levels start at 1 and have no gaps.</summary>
    public Dictionary<int, LevelPassSOElement> LevelPassSOElement { get; set; } = [];
}
