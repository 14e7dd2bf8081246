namespace Quenvell.Game;

/// <summary>What others may ask about the playable area.</summary>
public sealed class PlayableAreaMediator(Lazy<PlayableAreaManager> area)
{
    /// <summary>How much further than he may fly the player sees the area reach.</summary>
    public const float VisibleBeyond = 6;

    /// <summary>The border holds the middle of the picture, and the pilot flies beside that.</summary>
    public static readonly Vector3 VisibleMiddle = PlayerCharacterMovementSystem.FromCameraCenter with { Y = 0 };

    /// <summary>The radius in tiles.</summary>
    public int GetCurrentTileSizeArea() => area.Value.CurrentTileSizeArea;

    /// <summary>The radius in world units.</summary>
    public float GetCurrentWorldSizeArea() => area.Value.CurrentWorldSizeArea;

    /// <summary>How far from <see cref="VisibleMiddle"/> the player sees the end of the area.</summary>
    public float GetVisibleBorder() => GetCurrentWorldSizeArea() + VisibleBeyond;

    public int GetCurrentAreaLevel() => area.Value.CurrentStructureLevel;
}
