namespace Corvamere.Engine;

/// <summary>
/// The machine on which the game runs. <c>WindowHost</c> has a window and <see cref="HeadlessHost"/> has none; the game doesn't know which one it has.
/// </summary>
public interface IHost : IDisposable
{
    /// <summary>
    /// Raised when the window was minimised or the machine has slept, with the time at which the player was last there. No ticks run until
    /// <see cref="Resumed"/>, which may never be raised.
    /// </summary>
    event Action<DateTimeOffset>? Paused;

    event Action? Resumed;

    /// <summary>What the renderer draws.</summary>
    Stage Stage { get; }

    /// <summary>Greatest number of frames per second. Null means the refresh rate of the display.</summary>
    int? MostPictures { get; set; }

    /// <summary>Measures how long frames and ticks take.</summary>
    PaceMeter Pace { get; }

    IAudioDevice Audio { get; }

    TimeProvider Clock { get; }

    /// <summary>The player's input since the previous tick. Each event appears in one tick only.</summary>
    ReadOnlySpan<InputEvent> Events { get; }

    /// <summary>Whether the key was pressed in this tick. A key that is held counts only once.</summary>
    sealed bool IsPressed(Key key)
    {
        foreach (ref readonly var input in Events) if (input is { Kind: InputEventKind.KeyDown, Again: false } && input.Key == key) return true;
        return false;
    }

    /// <summary>Adds an event to the next tick, as if it came from the player.</summary>
    void Give(in InputEvent input);

    HostFolders Folders { get; }

    /// <summary>A permanent id that distinguishes this installation from others.</summary>
    string Identifier { get; }

    string Clipboard { get; set; }

    bool FullScreen { get; set; }

    /// <summary>Opens an https address in the player's browser. Returns false for any other address, or if there is no browser.</summary>
    bool OpenLink(string address);

    /// <summary>Makes the gamepad rumble, if the machine supports this.</summary>
    void Rumble(float strength, float seconds);

    /// <summary>Writes the next frame to a PNG file.</summary>
    void SaveScreenshot(string file);

    /// <summary>Opens the window and shows a loading picture until the work is done.</summary>
    void Open(Task work);

    /// <summary>Calls the tick 60 times per second and draws the stage, until <see cref="Close"/> is called.</summary>
    void Run(Action tick);

    /// <summary>Ends <see cref="Run"/> after the current tick.</summary>
    void Close();
}
