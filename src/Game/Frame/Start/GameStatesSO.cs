namespace Quenvell.Data;

/// <summary>How the game starts.</summary>
public sealed class GameStatesSO : IConfigurationAsset
{
    /// <summary>Goes straight into the game, the first time too.</summary>
    public bool SkipIntro { get; set; }
}
