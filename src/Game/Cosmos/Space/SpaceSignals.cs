namespace Quenvell.Game;

/// <summary>Asks for a view of space: at once, or when the camera is on its way.</summary>
public sealed class SpaceSignal
{
    public SpaceViewTypeEnum SpaceViewToShow;

    public string GUID = "";

    public Vector2Int TilePosition;

    public bool SetupViewImmediately;
}

/// <summary>The game scene hands over the canvas for labels in space.</summary>
public sealed class SpaceInitializerSignal
{
    public required SceneObject GameCanvasTransform;
}

/// <summary>Opens the production around a black hole or in a solar system.</summary>
public sealed class SpaceProductionWindowSignal : WindowSignal
{
    public string UID = "";

    public bool Solar;
}

/// <summary>Shows or hides the way back from a solar system to its sector.</summary>
public sealed class ChangeStateReturnToGalaxyButtonSignal
{
    public bool State;
}

/// <summary>The player goes back from a solar system to its sector.</summary>
public sealed class BackToGalaxyViewSignal;
