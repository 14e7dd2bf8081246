namespace Corvamere.Engine;

/// <summary>How a window is opened.</summary>
public sealed record WindowOptions
{
    /// <summary>The first sign of life.</summary>
    public const string LoadingPicture = "loading";

    /// <summary>The first picture that the game draws itself.</summary>
    public const string GamePicture = "game";

    public required string Title { get; init; }

    /// <summary>An icon file that holds one picture of the PNG kind.</summary>
    public Stream? Icon { get; init; }

    /// <summary>Where shaders and fonts lie.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>What the game writes lies below this folder; null is the system's place for it.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Pixels of the window; without it the window opens as it was last closed.</summary>
    public Vector2? Size { get; init; }

    /// <summary>Without one it is the highest that the machine can keep up with.</summary>
    public RenderQuality? Quality { get; init; }

    /// <summary>Draws the pictures that are saved and no others. In between the game runs as fast as it can.</summary>
    public bool OnlySavedPictures { get; init; }

    /// <summary>Tells the player why there can be no window and ends the program, which would crash otherwise.</summary>
    public Action<string> WhenImpossible { get; init; } = Environment.FailFast;

    /// <summary>Hears when each of the two is on the screen for the first time.</summary>
    public Action<string>? Shown { get; init; }

    /// <summary>Shaders show their changes as soon as they are saved.</summary>
    public bool Debug { get; init; }
}
