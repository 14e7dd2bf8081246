namespace Quenvell.Game;

/// <summary>What others may ask about the playable area.</summary>
public sealed class PlayableAreaMediator
{
    public Func<int>? CurrentTileAreaSizeRequested { get; set; }

    public Func<float>? CurrentWorldSizeAreaRequested { get; set; }

    public Func<int>? CurrentAreaLevelRequested { get; set; }

    /// <summary>The radius in tiles.</summary>
    public int? GetCurrentTileSizeArea() => CurrentTileAreaSizeRequested?.Invoke();

    /// <summary>The radius in world units.</summary>
    public float? GetCurrentWorldSizeArea() => CurrentWorldSizeAreaRequested?.Invoke();

    public int? GetCurrentAreaLevel() => CurrentAreaLevelRequested?.Invoke();
}
