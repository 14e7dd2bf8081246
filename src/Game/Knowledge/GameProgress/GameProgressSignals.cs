namespace Quenvell.Game;

/// <summary>Shows the epochs or leaves them.</summary>
public sealed class GameProgressSceneSignal
{
    public bool State;

    public bool AfterIntro;

    /// <summary>How many times the waiting rewards are paid when the player is back in the game.</summary>
    public int TimesRewarded;

    /// <summary>The layer to which the player travels from the epochs, or None.</summary>
    public LayerTypeEnum RisesTo = LayerTypeEnum.None;
}

/// <summary>An epoch has begun.</summary>
public readonly record struct GameProgressNewLayerUnlockSignal(GameProgressLayerTypeEnum GameProgressLayerType);

/// <summary>The epochs are no longer shown.</summary>
public sealed class GameProgressFunnelVisualizationDestroySignal;
