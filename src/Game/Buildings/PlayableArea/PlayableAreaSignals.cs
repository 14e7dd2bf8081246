namespace Quenvell.Game;

/// <summary>How far the player can go, in world units and in tiles.</summary>
public sealed class ModifyPlayableAreaSignal
{
    public float CameraRestrictionMaxDistance;

    public int AreaTilesRadius;
}

/// <summary>The playable area begins to grow.</summary>
public sealed class ExpandAreaSignal;

/// <summary>The player has seen it grow.</summary>
public sealed class PlayableAreaGrownSignal;

/// <summary>Shows or hides the bubble around the playable area.</summary>
public readonly record struct SetPlayableAreaBubbleBoundaryVisibleSignal(bool IsVisible);
