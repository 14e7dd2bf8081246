namespace Corvamere.Engine;

/// <summary>
/// The machine that the game runs on. <c>WindowHost</c> has a window, <see cref="HeadlessHost"/> has none;
/// nothing in the game knows which one it has.
/// </summary>
public interface IHost : IDisposable
{
    /// <summary>
    /// The window was minimised or the machine slept: ticks stop until <see cref="Resumed"/>, if that ever comes.
    /// Says when the player was last there.
    /// </summary>
    event Action<DateTimeOffset>? Paused;

    event Action? Resumed;

    /// <summary>What there is to see.</summary>
    Stage Stage { get; }

    IRenderer Renderer { get; }

    /// <summary>Pictures a second at most. Without it there are as many as the display shows.</summary>
    int? MostPictures { get; set; }

    /// <summary>How long pictures and ticks take.</summary>
    PaceMeter Pace { get; }

    /// <summary>What makes sounds audible.</summary>
    IAudioDevice Audio { get; }

    /// <summary>The wall clock.</summary>
    TimeProvider Clock { get; }

    /// <summary>What the player did since the tick before; each event is seen by one tick only.</summary>
    ReadOnlySpan<InputEvent> Events { get; }

    /// <summary>Does this at the next tick, as a player would.</summary>
    void Give(in InputEvent input);

    ScreenInfo Screen { get; }

    HostFolders Folders { get; }

    /// <summary>Tells this installation from others, and stays the same.</summary>
    string Identifier { get; }

    string Title { get; set; }

    string Clipboard { get; set; }

    bool FullScreen { get; set; }

    /// <summary>Opens an https address in the player's browser; anything else is refused.</summary>
    bool OpenLink(string address);

    /// <summary>Whether <see cref="Rumble"/> can ever do something.</summary>
    bool CanRumble { get; }

    /// <summary>Shakes the gamepad, if there is one.</summary>
    void Rumble(float strength, float seconds);

    /// <summary>Writes the next picture that is shown to a PNG file.</summary>
    void SaveScreenshot(string file);

    /// <summary>Opens the window, and shows that something is coming until the work is done.</summary>
    void Open(Task work);

    /// <summary>Calls the game 60 times a second and shows what it has on stage, until <see cref="Close"/>.</summary>
    void Run(Action tick);

    /// <summary>Ends <see cref="Run"/> after this tick.</summary>
    void Close();
}
