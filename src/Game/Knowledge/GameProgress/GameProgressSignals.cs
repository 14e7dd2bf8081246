namespace Quenvell.Game;

/// <summary>Shows the epochs or leaves them.</summary>
public sealed class GameProgressSceneSignal
{
    public bool State;

    public bool AfterIntro;
}

/// <summary>An epoch has begun.</summary>
public readonly record struct GameProgressNewLayerUnlockSignal(GameProgressLayerTypeEnum GameProgressLayerType);

/// <summary>The epochs are no longer shown.</summary>
public sealed class GameProgressFunnelVisualizationDestroySignal;
