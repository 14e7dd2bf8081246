namespace Quenvell.Data;

public sealed class GameStatesSO : IConfigurationAsset
{
    /// <summary>Whether the game starts without the intro, even for a new player.</summary>
    public bool SkipIntro { get; set; }
}
