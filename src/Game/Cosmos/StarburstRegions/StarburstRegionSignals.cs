namespace Quenvell.Game;

/// <summary>The labels of regions and black holes must be updated.</summary>
public sealed class ReloadStarburstDiegeticSignal;

/// <summary>A black hole is fully grown, and its region begins to produce.</summary>
public sealed class CreateStarburstRegionSignal
{
    public string UID = "";
}

/// <summary>Opens the window in which the player chooses the type of a region.</summary>
public sealed class StarburstRegionCenterConfigurationWindowSignal() : WindowSignal(WindowTypeEnum.StarburstRegionCenterConfigurationWindow)
{
    public string UID = "";
}

/// <summary>The player has chosen the type of a region.</summary>
public sealed class StarburstRegionConfigurationCompleteSignal
{
    public string UID = "";

    public StructureTypeEnum StarburstRegionType;

    public StructureTypeEnum StarType;
}

/// <summary>Shows or hides the billboard of a region that waits for the player's choice.</summary>
public sealed class StarburstRegionCenterBillboardDiegeticActivateSignal
{
    public bool State;

    public string UID = "";
}
