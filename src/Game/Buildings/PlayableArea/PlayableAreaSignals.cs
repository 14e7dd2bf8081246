namespace Quenvell.Game;

/// <summary>Sets how far the player may fly, in world units and in tiles.</summary>
public sealed class ModifyPlayableAreaSignal
{
    public float CameraRestrictionMaxDistance;

    public int AreaTilesRadius;
}

/// <summary>The player has bought a larger playable area, which begins to grow.</summary>
public sealed class ExpandAreaSignal;

/// <summary>The player has seen the playable area grow.</summary>
public sealed class PlayableAreaGrownSignal;
