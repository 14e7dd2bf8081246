using System.Diagnostics;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Runs the game in a window. Ask <see cref="DisplayCheck"/> before opening one.</summary>
public sealed class WindowHost : IHost
{
    // A longer gap between two pictures means that the machine slept.
    private static readonly TimeSpan SleepGap = TimeSpan.FromSeconds(10);

    private const double LeastTimeForTicks = 0.05;

    /// <summary>Cleared away so often, garbage takes less than a millisecond. Left to itself it takes a picture or two every few minutes.</summary>
    public const double SecondsBetweenSweeps = 20;

    private readonly ILogger _logger;
    private readonly ContentFiles _files;
    private readonly RaylibRenderer _renderer;
    private readonly RaylibAudioDevice _audio;
    private readonly WindowInput _input = new();
    private readonly QuitSignals _signals;
    private readonly FolderClaim _claim;
    private readonly SettingsFile _placeFile;
    private readonly TickPacer _pacer = new();
    private readonly QualityGuard? _quality;
    private readonly Vector2? _size;
    private readonly SteppedClock? _steppedClock;
    private readonly Action<string> _whenImpossible;
    private readonly Stream? _icon;
    private Action<string>? _shown;
    private long _lastSweep;
    private WindowPlace? _place;
    private string _title;
    private string? _screenshot;
    private volatile bool _closing;

    /// <summary>Prepares everything but the window, so that the game can be built while <see cref="Open"/> is at work.</summary>
    public WindowHost(WindowOptions options, ILoggerFactory loggers)
    {
        _logger = loggers.CreateLogger<WindowHost>();
        RaylibLog.SendTo(_logger);
        Folders = HostFolders.Below(options.DataFolder ?? HostFolders.SystemPlace(options.Title));
        _claim = new FolderClaim(Folders.Saves);
        Identifier = Installation.Identify(Folders.Settings, _logger);
        (_title, _size, _whenImpossible) = (options.Title, options.Size, options.WhenImpossible);
        if (options.OnlySavedPictures) _steppedClock = new SteppedClock(TimeProvider.System.GetUtcNow());
        (_icon, _shown) = (options.Icon, options.Shown);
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

    public IRenderer Renderer => _renderer;

    public int? MostPictures { get; set; }

    public PaceMeter Pace { get; } = new();

    public IAudioDevice Audio => _audio;

    /// <summary>Where the game runs ahead of the time on the wall, its clock runs with it.</summary>
    public TimeProvider Clock => _steppedClock ?? TimeProvider.System;

    public ReadOnlySpan<InputEvent> Events => _input.Events;

    public ScreenInfo Screen => new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight(), 96 * Raylib.GetWindowScaleDPI().X);

    public HostFolders Folders { get; }

    public string Identifier { get; }

    public string Title
    {
        get => _title;
        set
        {
            _title = value;
            if (Raylib.IsWindowReady()) Raylib.SetWindowTitle(value);
        }
    }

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
            if (value) _place = WindowPlace.Now(false, _place);
            Raylib.ToggleBorderlessWindowed();
        }
    }

    public bool OpenLink(string address) => Links.Open(address, _logger);

    /// <summary>The window library has no rumble on desktops, and would say so each time.</summary>
    public bool CanRumble => false;

    public void Rumble(float strength, float seconds)
    {
    }

    public void SaveScreenshot(string file) => _screenshot = file;

    public void Give(in InputEvent input) => _input.Add(input);

    public void Close() => _closing = true;

    public void Open(Task work)
    {
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        var size = _size ?? new Vector2(1600, 900);
        DriverMemory.Keep();
        RaylibLog.OpenWindow(size, _title, _whenImpossible);
        _input.Start();
        if (_icon is not null) WindowIcon.Set(_icon);
        Raylib.SetExitKey(KeyboardKey.Null);
        if (_size is null) WindowPlace.Restore(_place);
        _place ??= WindowPlace.Now(false, null);
        FullScreen = _size is null && _place.FullScreen;
        var (start, last, strength) = (Raylib.GetTime(), Raylib.GetTime(), 0.3);
        Draw();
        _shown?.Invoke(WindowOptions.LoadingPicture);
        do
        {
            // Where the processor draws, each picture keeps it from building the game.
            Raylib.WaitTime(0.02);
            var now = Raylib.GetTime();

            // They go before the game's first picture comes up from the same darkness.
            strength = Math.Clamp(strength + (now - last) * (work.IsCompleted ? -6 : 4), 0, 1);
            last = now;
            Draw();
        }
        while (!work.IsCompleted || strength > 0);

        void Draw()
        {
            LoadingPicture.Draw(Raylib.GetTime() - start, (float)strength);
            _closing |= Raylib.WindowShouldClose(); // The next picture would forget it.
        }
    }

    public void Run(Action tick)
    {
        var (last, lastTime) = (Stopwatch.GetTimestamp(), Clock.GetUtcNow());
        while (!_closing && !Raylib.WindowShouldClose())
        {
            if (Raylib.IsWindowMinimized())
            {
                WaitWhileMinimised();
                (last, lastTime) = (Stopwatch.GetTimestamp(), Clock.GetUtcNow());
                continue;
            }

            var now = Stopwatch.GetTimestamp();
            var seconds = Stopwatch.GetElapsedTime(last, now).TotalSeconds;
            last = now;

            // On some systems the stopwatch sleeps with the machine; the wall clock never does.
            var time = Clock.GetUtcNow();
            if (_steppedClock is null && time - lastTime > SleepGap)
            {
                Paused?.Invoke(lastTime);
                Resumed?.Invoke();
            }

            lastTime = time;

            ShowFrame(tick, seconds);
        }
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

    private void ShowFrame(Action tick, double seconds)
    {
        if (_quality is not null)
        {
            _quality.Note(seconds);
            _renderer.Quality = _quality.Quality;
        }

        var refreshRate = Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor());
        var start = Stopwatch.GetTimestamp();
        _files.ReportChanges();
        if (_input.Collect()) FullScreen = !FullScreen;
        var ticks = _steppedClock is not null ? int.MaxValue : _pacer.Advance(seconds, refreshRate);
        for (var i = 0; i < ticks && !_closing && (i == 0 || !IsDue()); i++) Step(tick);
        Raylib.BeginDrawing();
        _renderer.Draw(Stage, _pacer.Part);
        if (_screenshot is not null) Screenshots.Save(_screenshot, _logger);
        _screenshot = null;
        Raylib.EndDrawing();
        Pace.NotePicture();
        _input.NoteLook();
        _shown?.Invoke(WindowOptions.GamePicture);
        _shown = null;
        if (Stopwatch.GetElapsedTime(_lastSweep, start).TotalSeconds > SecondsBetweenSweeps)
        {
            GC.Collect(0);
            _lastSweep = start;
        }

        // Where the display does not hold the game back, nothing is won by drawing more than it shows.
        var left = 0.97 / (MostPictures ?? Math.Max(30, refreshRate)) - Stopwatch.GetElapsedTime(start).TotalSeconds;
        if (left > 0.004) Raylib.WaitTime(left);

        // What takes long in a tick, such as a scene that is loaded, is seen before the next one. Where a picture takes long, ticks may as well.
        bool IsDue() => _steppedClock is null
            ? Stopwatch.GetElapsedTime(start).TotalSeconds > Math.Max(LeastTimeForTicks, seconds / 2)
            : _screenshot is not null;
    }

    private void Step(Action tick)
    {
        _steppedClock?.Advance(TimeSpan.FromSeconds(GameTime.TickSeconds));
        _input.BeginTick();
        Stage.BeginTick();
        Pace.Measure(tick);
    }

    private void WaitWhileMinimised()
    {
        Paused?.Invoke(Clock.GetUtcNow());
        _audio.IsMuted = true;
        while (Raylib.IsWindowMinimized())
        {
            // Closed like this, the player does not come back first.
            if (_closing |= Raylib.WindowShouldClose()) return;
            Raylib.PollInputEvents();
            Raylib.WaitTime(0.05);
        }

        _audio.IsMuted = false;
        _input.LetGo();
        Resumed?.Invoke();
    }
}
