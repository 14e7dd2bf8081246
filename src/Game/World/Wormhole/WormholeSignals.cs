namespace Quenvell.Game;

/// <summary>The player travels to another layer.</summary>
public sealed class WormholeSignal
{
    public LayerTypeEnum LayerToSwitch;

    public bool IsNextLayer;

    public static WormholeSignal Between(LayerTypeEnum from, LayerTypeEnum to) => new() { LayerToSwitch = to, IsNextLayer = to > from };
}

/// <summary>The wormhole covers the screen and the other layer is being built.</summary>
public sealed class WormholeAnimationFirstZoomSignal;

/// <summary>The player has arrived and can steer again.</summary>
public sealed class WormholeAnimationEndSignal
{
    public LayerTypeEnum CurrentLayer;
}

/// <summary>Covers the whole screen for a change behind it.</summary>
public sealed class TransitionFadeoutStartSignal;

/// <summary>The screen is covered.</summary>
public sealed class TransitionSignalTriggerSignal;
