using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Runs the game in a window. Call <see cref="DisplayCheck.FindProblem"/> before creating one.</summary>
public sealed partial class WindowHost : IHost
{
    private readonly WindowOptions _options;
    private readonly ILogger _logger;
    private readonly ContentFiles _files;
    private readonly RaylibRenderer _renderer;
    private readonly RaylibAudioDevice _audio;
    private readonly WindowInput _input = new();
    private readonly QuitSignals _signals;
    private readonly FolderClaim _claim;
    private readonly SettingsFile _placeFile;
    private readonly TickClock _clock = new();
    private readonly SteppedClock? _steppedClock;
    private WindowPlace? _place;
    private string? _screenshot;
    private bool _isPictureWanted;
    private volatile bool _closing;

    /// <summary>Prepares everything except the window, so that the game can be built while <see cref="Open"/> runs.</summary>
    public WindowHost(WindowOptions options, ILoggerFactory loggers)
    {
        _options = options;
        _logger = loggers.CreateLogger<WindowHost>();
        RaylibLog.SendTo(_logger);
        Folders = HostFolders.Below(options.DataFolder ?? HostFolders.SystemPlace(options.Title));
        _claim = new FolderClaim(Folders.Saves);
        Identifier = Installation.Identify(Folders.Settings, _logger);
        if (options.OnlySavedPictures) _steppedClock = new SteppedClock(TimeProvider.System.GetUtcNow());
        _placeFile = new SettingsFile(Path.Combine(Folders.Settings, "window.json"), _logger);
        _place = _placeFile.Read<WindowPlace>();
        _files = new ContentFiles(options.ContentFolder);
        if (options.Debug) _files.Watch();
        Stage = new Stage(loggers.CreateLogger<Stage>());
        _renderer = new RaylibRenderer(_files, _logger) { Quality = options.Quality ?? RenderQuality.High };
        if (options is { Quality: null, OnlySavedPictures: false }) _quality = new QualityGuard(RenderQuality.High);
        _audio = new RaylibAudioDevice(loggers.CreateLogger<RaylibAudioDevice>());
        _signals = new QuitSignals(Close);
    }

    public event Action<DateTimeOffset>? Paused;

    public event Action? Resumed;

    public Stage Stage { get; }

    public int? MostPictures { get; set; }

    public PaceMeter Pace { get; } = new();

    public IAudioDevice Audio => _audio;

    /// <summary>If only saved pictures are drawn, the game runs faster than real time, and its clock runs with it.</summary>
    public TimeProvider Clock => (TimeProvider?)_steppedClock ?? _clock;

    public ReadOnlySpan<InputEvent> Events => _input.Queue.Events;

    public HostFolders Folders { get; }

    public string Identifier { get; }

    public string Clipboard
    {
        get => Raylib.GetClipboardText_();
        set => Raylib.SetClipboardText(value);
    }

    public bool FullScreen
    {
        get => Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);
        set
        {
            if (value == FullScreen) return;
            if (value) _place = WindowPlace.Now(fullScreen: false, _place);
            Raylib.ToggleBorderlessWindowed();
        }
    }

    public bool OpenLink(string address) => Links.Open(address, _logger);

    /// <summary>Does nothing, since the window library doesn't support rumble on desktops.</summary>
    public void Rumble(float strength, float seconds)
    {
    }

    public void SaveScreenshot(string file) => _screenshot = file;

    /// <summary>Draws a frame after this tick, even if only saved pictures are drawn otherwise.</summary>
    public void DrawPicture() => _isPictureWanted = true;

    public void Give(in InputEvent input) => _input.Add(input);

    public void Close() => _closing = true;

    public void Open(Task work)
    {
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        var size = _options.Size ?? new Vector2(1600, 900);
        DriverMemory.Keep();
        RaylibLog.OpenWindow(size, _options.Title, _options.WhenImpossible);
        _input.Start();
        if (_options.Icon is { } icon) WindowIcon.Set(icon);
        Raylib.SetExitKey(KeyboardKey.Null);
        if (_options.Size is null) WindowPlace.Restore(_place);
        _place ??= WindowPlace.Now(fullScreen: false, null);
        FullScreen = _options.Size is null && _place.FullScreen;
        ShowLoading(work);
    }

    public void Dispose()
    {
        _signals.Dispose();
        _audio.Dispose();
        if (Raylib.IsWindowReady())
        {
            _placeFile.Write(WindowPlace.Now(FullScreen, _place));
            _renderer.Dispose();
            Raylib.CloseWindow();
        }

        _files.Dispose();
        _claim.Dispose();
    }

    private void ShowLoading(Task work)
    {
        var start = Raylib.GetTime();
        var last = Raylib.GetTime();
        var strength = 0.3;
        Show();
        _options.Shown?.Invoke(WindowOptions.LoadingPicture);
        do
        {
            // With a software renderer, each frame takes time from the threads that build the game.
            Raylib.WaitTime(0.02);
            var now = Raylib.GetTime();

            // The loading picture fades out first, because the game's first picture fades in from black.
            strength = Math.Clamp(strength + (now - last) * (work.IsCompleted ? -6 : 4), 0, 1);
            last = now;
            Show();
        }
        while (!work.IsCompleted || strength > 0);

        void Show()
        {
            LoadingPicture.Draw(Raylib.GetTime() - start, (float)strength);
            _closing |= Raylib.WindowShouldClose(); // The next frame would reset this.
        }
    }
}
