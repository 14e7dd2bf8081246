namespace Quenvell.Game;

/// <summary>How far the player can go, in world units and in tiles.</summary>
public sealed class ModifyPlayableAreaSignal
{
    public float CameraRestrictionMaxDistance;

    public int AreaTilesRadius;
}

/// <summary>Where the bubble around the playable area is, and how large.</summary>
public sealed class ModifyPlayableBubbleBoundarySignal
{
    public Vector3 NewPosition;

    public float NewScale;
}

/// <summary>Where the billboard of the playable area stands.</summary>
public sealed class PlayableAreaStructureSignal
{
    public Vector3 Position;
}

/// <summary>The playable area begins to grow.</summary>
public sealed class ExpandAreaSignal;

/// <summary>Shows or hides the bubble around the playable area.</summary>
public readonly record struct SetPlayableAreaBubbleBoundaryVisibleSignal(bool IsVisible);
