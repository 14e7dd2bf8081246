namespace Quenvell.Game;

/// <summary>Requests a view of space, either at once or during the next movement of the camera.</summary>
public sealed class SpaceSignal
{
    public SpaceViewTypeEnum SpaceViewToShow;

    public string GUID = "";

    public Vector2Int TilePosition;

    public bool SetupViewImmediately;
}

/// <summary>Opens the production around a black hole.</summary>
public sealed class SpaceProductionWindowSignal() : WindowSignal(WindowTypeEnum.SpaceProductionWindow)
{
    public string UID = "";
}

/// <summary>The player goes back from a solar system to its sector.</summary>
public sealed class BackToGalaxyViewSignal;

/// <summary>A view of space is about to be shown.</summary>
public sealed class SpaceActivateLayerSignal
{
    public SpaceViewTypeEnum SpaceViewToShow;

    public string GUID = "";
}

/// <summary>Opens the site of a star.</summary>
public sealed class CreateSimplifiedSolarSystemSignal
{
    public string ParentUID = "";

    public string UID = "";

    public StructureTypeEnum StructureType;

    public Vector3 WorldPosition;
}

/// <summary>A thing in the sector has changed.</summary>
public sealed class ReloadSimplifiedSolarSystemsSignal
{
    public string ParentUID = "";
}

/// <summary>A black hole has swallowed stars, and their solar systems are gone.</summary>
public sealed class RemoveAllSolarSystemsAroundBlackHoleSignal
{
    public string ParentUID = "";

    public List<string> StarsToRemove = [];
}

/// <summary>Shows the billboard of a solar system as if the player had come near it.</summary>
public sealed class SimplifiedSolarSystemBillboardDiegeticActivateSignal
{
    public bool State;

    public string UID = "";
}
