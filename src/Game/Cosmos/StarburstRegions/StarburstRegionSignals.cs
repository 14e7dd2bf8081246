namespace Quenvell.Game;

/// <summary>A black hole has grown enough for its starburst region.</summary>
public sealed class CreateStarburstRegionSignal
{
    public string UID = "";
}

/// <summary>Opens the window in which a region gets its kind.</summary>
public sealed class StarburstRegionCenterConfigurationWindowSignal : WindowSignal
{
    public string UID = "";
}
