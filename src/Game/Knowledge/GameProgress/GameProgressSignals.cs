namespace Quenvell.Game;

/// <summary>Shows the epochs or leaves them.</summary>
public sealed class GameProgressSceneSignal
{
    public bool State;

    public bool AfterIntro;

    /// <summary>How many times the player gets the rewards that wait as soon as he is back.</summary>
    public int TimesRewarded;

    /// <summary>He leaves straight for this layer, which the epoch has opened.</summary>
    public LayerTypeEnum RisesTo = LayerTypeEnum.None;
}

/// <summary>An epoch has begun.</summary>
public readonly record struct GameProgressNewLayerUnlockSignal(GameProgressLayerTypeEnum GameProgressLayerType);

/// <summary>The epochs are no longer shown.</summary>
public sealed class GameProgressFunnelVisualizationDestroySignal;
