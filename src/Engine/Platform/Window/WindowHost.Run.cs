using System.Diagnostics;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>The main loop: runs the ticks, draws a frame, and waits until the next frame is due.</summary>
public sealed partial class WindowHost
{
    private const double LeastTimeForTicks = 0.05;

    /// <summary>
    /// Most ticks in the frame in which a mouse button was pressed. The release is only noticed in the next frame, so on a slow machine a click would otherwise
    /// last long enough to count as a held press.
    /// </summary>
    private const int MostTicksAfterPress = 12;

    /// <summary>The next frame begins after this share of the time between two refreshes. Waiting for the whole time would sometimes miss a refresh.</summary>
    private const double ShareToUse = 0.97;

    /// <summary>Shorter waits are too inaccurate.</summary>
    private const double ShortestRest = 0.004;

    /// <summary>If there is a longer gap between two ticks, the machine has slept.</summary>
    private static readonly TimeSpan SleepGap = TimeSpan.FromSeconds(10);

    private readonly TickPacer _pacer = new();
    private readonly Sweeper _sweeper = new();
    private readonly QualityGuard? _quality;
    private bool _hasShownGame;

    public void Run(Action tick)
    {
        var last = Stopwatch.GetTimestamp();
        _clock.MoveTo(TimeProvider.System.GetUtcNow());
        while (!_closing && !Raylib.WindowShouldClose())
        {
            if (Raylib.IsWindowMinimized())
            {
                WaitWhileMinimised();
                last = Stopwatch.GetTimestamp();
                continue;
            }

            var now = Stopwatch.GetTimestamp();
            var seconds = Stopwatch.GetElapsedTime(last, now).TotalSeconds;
            last = now;
            ShowFrame(tick, seconds);
        }
    }

    /// <param name="seconds">Seconds since the last frame.</param>
    private void ShowFrame(Action tick, double seconds)
    {
        var refreshRate = Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor());
        if (_quality is not null)
        {
            _quality.Note(seconds, refreshRate);
            _renderer.Quality = _quality.Quality;
        }

        var start = Stopwatch.GetTimestamp();
        _files.ReportChanges();
        if (_input.Collect()) FullScreen = !FullScreen;
        var ticks = _steppedClock is not null ? int.MaxValue : _pacer.Advance(seconds, refreshRate);
        if (_steppedClock is null && _input.Queue.HasPress) ticks = Math.Min(ticks, MostTicksAfterPress);
        for (var i = 0; i < ticks && !_closing && (i == 0 || !IsPictureDue(start, seconds)); i++) Step(tick);
        Draw();
        _sweeper.SweepIfDue();

        // Without vertical synchronisation the game would draw more frames than the display can show.
        var left = ShareToUse / (MostPictures ?? Math.Max(30, refreshRate)) - Stopwatch.GetElapsedTime(start).TotalSeconds;
        if (left > ShortestRest) Raylib.WaitTime(left);
    }

    /// <summary>
    /// After a tick that takes long, for example because a scene is loaded, a frame is drawn before the next tick. If drawing is slow, ticks may take longer
    /// too.
    /// </summary>
    private bool IsPictureDue(long start, double seconds) => _steppedClock is null
        ? Stopwatch.GetElapsedTime(start).TotalSeconds > Math.Max(LeastTimeForTicks, seconds / 2)
        : _isPictureWanted || _screenshot is not null;

    private void Step(Action tick)
    {
        if (_steppedClock is null) CatchUp();
        else _steppedClock.Advance(TimeSpan.FromSeconds(GameTime.TickSeconds));
        _input.Queue.BeginTick();
        Stage.BeginTick();
        Pace.Measure(tick);
    }

    /// <summary>
    /// Looks for a sleep before every tick. If a tick ran before the game knows of it, the whole night would count as played. On some systems the stopwatch
    /// stops while the machine sleeps, but the wall clock never does.
    /// </summary>
    private void CatchUp()
    {
        var now = TimeProvider.System.GetUtcNow();
        var hasSlept = now - _clock.GetUtcNow() > SleepGap;
        if (hasSlept) Paused?.Invoke(_clock.GetUtcNow());
        _clock.MoveTo(now);
        if (hasSlept) Resumed?.Invoke();
    }

    private void Draw()
    {
        Raylib.BeginDrawing();
        _renderer.Draw(Stage, _pacer.Part);
        if (_screenshot is not null) Screenshots.Save(_screenshot, _logger);
        _screenshot = null;
        _isPictureWanted = false;
        Raylib.EndDrawing();
        Pace.NotePicture();
        _input.NoteLook();
        if (!_hasShownGame) _options.Shown?.Invoke(WindowOptions.GamePicture);
        _hasShownGame = true;
    }

    private void WaitWhileMinimised()
    {
        Paused?.Invoke(Clock.GetUtcNow());
        _audio.IsMuted = true;
        while (Raylib.IsWindowMinimized())
        {
            // The player may close the window without restoring it first.
            if (_closing |= Raylib.WindowShouldClose()) return;
            Raylib.PollInputEvents();
            Raylib.WaitTime(0.05);
        }

        _audio.IsMuted = false;
        _input.LetGo();
        _clock.MoveTo(TimeProvider.System.GetUtcNow());
        Resumed?.Invoke();
    }
}
