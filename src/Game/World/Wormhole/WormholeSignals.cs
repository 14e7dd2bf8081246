namespace Quenvell.Game;

/// <summary>Requests a journey to another layer.</summary>
public sealed class WormholeSignal
{
    public LayerTypeEnum LayerToSwitch;

    public bool IsNextLayer;

    public static WormholeSignal Between(LayerTypeEnum from, LayerTypeEnum to) => new() { LayerToSwitch = to, IsNextLayer = to > from };
}

/// <summary>Sent when the wormhole covers the screen, just before the other layer is built.</summary>
public sealed class WormholeAnimationFirstZoomSignal;

/// <summary>Sent when the journey is over, also if it was refused. The player can steer again.</summary>
public sealed class WormholeAnimationEndSignal
{
    public LayerTypeEnum CurrentLayer;
}

/// <summary>Covers the whole screen for a change behind it.</summary>
public sealed class TransitionFadeoutStartSignal;

/// <summary>Sent when the screen is covered.</summary>
public sealed class TransitionSignalTriggerSignal;
