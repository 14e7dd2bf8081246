namespace Quenvell.Game;

/// <summary>What is written over regions and their black holes is to be written anew.</summary>
public sealed class ReloadStarburstDiegeticSignal;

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

/// <summary>The player has chosen what a region becomes.</summary>
public sealed class StarburstRegionConfigurationCompleteSignal
{
    public string UID = "";

    public StructureTypeEnum StarburstRegionType;

    public StructureTypeEnum StarType;

    public bool IsManual;
}

/// <summary>Shows or hides the billboard of a region that waits for the player's choice.</summary>
public sealed class StarburstRegionCenterBillboardDiegeticActivateSignal
{
    public bool State;

    public string UID = "";
}
