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

/// <summary>Hides the button that leads from a solar system to its sector, or shows it again.</summary>
public sealed class ChangeStateReturnToGalaxyButtonSignal
{
    public bool State;
}

/// <summary>A view of space is about to be shown.</summary>
public sealed class SpaceActivateLayerSignal
{
    public SpaceViewTypeEnum SpaceViewToShow;

    public string GUID = "";
}
