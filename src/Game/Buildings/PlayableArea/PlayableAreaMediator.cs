namespace Quenvell.Game;

/// <summary>Answers questions about the playable area for other features.</summary>
public sealed class PlayableAreaMediator(PlayableAreaManager area)
{
    /// <summary>World units between the last place that the player can reach and the visible border.</summary>
    public const float VisibleBeyond = 6;

    /// <summary>Middle of the visible area. The border limits the middle of the picture, and the pilot flies beside that.</summary>
    public static readonly Vector3 VisibleMiddle = PlayerCharacterMovementSystem.FromCameraCenter.Flat();

    /// <summary>Returns the radius in tiles.</summary>
    public int GetCurrentTileSizeArea() => area.CurrentTileSizeArea;

    /// <summary>Returns the radius in world units.</summary>
    public float GetCurrentWorldSizeArea() => area.CurrentWorldSizeArea;

    /// <summary>Returns the distance from <see cref="VisibleMiddle"/> to the visible border.</summary>
    public float GetVisibleBorder() => GetCurrentWorldSizeArea() + VisibleBeyond;

    /// <summary>Returns about how many hot spots the whole area has, even where the player has never been.</summary>
    public int CountHotSpots(LayerTypeEnum layer) => area.GetConfigurationLevel(GetCurrentAreaLevel()).HotSpots.GetValueOrDefault(layer);

    public int GetCurrentAreaLevel() => area.CurrentStructureLevel;
}
