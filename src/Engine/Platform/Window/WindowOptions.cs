namespace Corvamere.Engine;

public sealed record WindowOptions
{
    /// <summary>The picture that is shown while the game starts.</summary>
    public const string LoadingPicture = "loading";

    /// <summary>The first frame that the game itself draws.</summary>
    public const string GamePicture = "game";

    public required string Title { get; init; }

    /// <summary>An icon file with one PNG picture.</summary>
    public Stream? Icon { get; init; }

    /// <summary>The folder with the shaders.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>The folder below which the game writes its files. Null means the system's usual folder.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Size of the window in pixels. Null means the place and size that the window last had.</summary>
    public Vector2? Size { get; init; }

    /// <summary>Null means the highest quality that the machine can handle.</summary>
    public RenderQuality? Quality { get; init; }

    /// <summary>Whether only frames that are saved are drawn. Between them the game runs as fast as possible.</summary>
    public bool OnlySavedPictures { get; init; }

    /// <summary>Called if no window can be opened. Must tell the player the reason and end the program, which would crash otherwise.</summary>
    public Action<string> WhenImpossible { get; init; } = Environment.FailFast;

    /// <summary>Called when <see cref="LoadingPicture"/> and <see cref="GamePicture"/> appear for the first time.</summary>
    public Action<string>? Shown { get; init; }

    /// <summary>Whether changes to shaders take effect as soon as they are saved.</summary>
    public bool Debug { get; init; }
}
