namespace Corvamere.Engine;

/// <summary>Runs the game without a window, sound or a real clock. Ticks follow each other as fast as possible, and the wall clock moves with them.</summary>
public sealed class HeadlessHost : IHost
{
    private readonly InputQueue _input = new();
    private readonly string? _temporaryFolder;
    private readonly FolderClaim _claim;
    private int _ticksSincePicture;
    private volatile bool _closing;

    /// <param name="dataFolder">Where the game writes its files. If null, they are written to a temporary folder, which is deleted with the host.</param>
    public HeadlessHost(ILoggerFactory loggers, string? dataFolder = null)
    {
        Stage = new Stage(loggers.CreateLogger<Stage>());
        if (dataFolder is null) _temporaryFolder = Directory.CreateTempSubdirectory("game-").FullName;
        Folders = HostFolders.Below(dataFolder ?? _temporaryFolder!);
        _claim = new FolderClaim(Folders.Saves);
    }

    public event Action<DateTimeOffset>? Paused;

    public event Action? Resumed;

    public Stage Stage { get; }

    public int? MostPictures { get; set; }

    public PaceMeter Pace { get; } = new();

    public IAudioDevice Audio { get; } = new SilentAudioDevice();

    public SteppedClock Clock { get; } = new(new DateTimeOffset(2030, 1, 1, 12, 0, 0, TimeSpan.Zero));

    TimeProvider IHost.Clock => Clock;

    public ReadOnlySpan<InputEvent> Events => _input.Events;

    public HostFolders Folders { get; }

    public string Identifier => "headless";

    public string Clipboard { get; set; } = "";

    public bool FullScreen { get; set; }

    /// <summary>Number of ticks per frame. Frames take longer than ticks, so long plays need fewer of them.</summary>
    public int TicksEachPicture { get; set; } = 1;

    /// <summary>The last address that the game has opened.</summary>
    public string? OpenedLink { get; private set; }

    public void Give(in InputEvent input) => _input.Add(input);

    public bool OpenLink(string address)
    {
        if (!Links.IsSafe(address)) return false;
        OpenedLink = address;
        return true;
    }

    public void Rumble(float strength, float seconds)
    {
    }

    public void SaveScreenshot(string file)
    {
    }

    /// <param name="slept">How long ago the pause began, for a machine that has slept.</param>
    public void Pause(TimeSpan slept = default) => Paused?.Invoke(Clock.GetUtcNow() - slept);

    public void Resume() => Resumed?.Invoke();

    public void Open(Task work) => ((IAsyncResult)work).AsyncWaitHandle.WaitOne();

    public void Run(Action tick)
    {
        using var signals = new QuitSignals(Close);
        while (!_closing) Step(tick);
    }

    /// <summary>Runs one tick, and draws a frame if one is due.</summary>
    public void Step(Action tick)
    {
        _input.BeginTick();
        Clock.Advance(TimeSpan.FromSeconds(1d / GameTime.TicksPerSecond));
        Stage.BeginTick();
        Pace.Measure(tick);
        if (++_ticksSincePicture < TicksEachPicture) return;
        _ticksSincePicture = 0;
        Stage.Gather(1); // Finds errors in drawing without a display.
        Pace.NotePicture();
    }

    public void Close() => _closing = true;

    public void Dispose()
    {
        _claim.Dispose();
        if (_temporaryFolder is not null) Directory.Delete(_temporaryFolder, true);
    }
}
