/*
 * Runs a script against a game session, one tick at a time. The script is parsed into a queue
 * before the first session starts, so a parsing error leaves no game behind. Each pass of the
 * host's loop ticks the session, calls the watcher, and asks only the front step whether it is
 * done, so at most one step ends per tick. Steps act back through the internal methods here, which
 * feed input to the host or replace the session.
 */
using System.Text.Json;

namespace Quenvell.Play;

/// <summary>Plays a script in a game that it starts and quits by itself.</summary>
public sealed class Playthrough(IHost host, ILoggerFactory logging, GameOptions options, string pictureFolder) : IDisposable
{
    private static readonly JsonSerializerOptions ReportFormat = new() { WriteIndented = true };

    private GameSession? _session;
    private FilmRoll? _film;
    private PlayReport? _lastReport;

    /// <summary>
    /// Throws while no session exists, so a step that needs the view after a quit fails with its
    /// script line.
    /// </summary>
    public PlayView View => new(_session?.Application ?? throw new PlayException("the game does not run"));

    /// <summary>Called after each tick while a game is running.</summary>
    public Action<PlayView>? Watched { get; set; }

    internal Vector2 Pointer { get; private set; }

    /// <summary>Plays all steps and then closes the host.</summary>
    /// <exception cref="PlayException">A step is impossible. The message names its line.</exception>
    public void Play(string script)
    {
        var steps = new Queue<(int Line, string Text, IPlayStep Step)>(PlayScript.Parse(script));
        PlayException? failure = null;
        Start();
        host.Run(() =>
        {
            _session?.Tick();
            if (_session is not null) Watched?.Invoke(View);
            try
            {
                if (steps.Count > 0 && steps.Peek().Step.IsDone(this)) steps.Dequeue();
            }
            catch (PlayException exception)
            {
                // The failed step is still at the head of the queue, because it is removed only
                // after it returns true.
                failure = new PlayException($"Line {steps.Peek().Line}, \"{steps.Peek().Text}\": {exception.Message}", exception);
            }

            if (_film?.NextPicture() is { } picture) TakePicture(picture);
            if (steps.Count == 0 || failure is not null) host.Close();
        });
        if (failure is not null) throw failure;
        // Steps left without a failure mean that the loop ended before the script did.
        if (steps.Count > 0) throw new PlayException($"The game was closed before line {steps.Peek().Line}, \"{steps.Peek().Text}\".");
    }

    /// <summary>What the player owns now, or owned when the game was quit, as JSON.</summary>
    public string Report() => JsonSerializer.Serialize(_session is null ? _lastReport : View.Report(), ReportFormat);

    public void Dispose() => Quit();

    internal void Start()
    {
        if (_session is not null) throw new PlayException("the game runs already");
        _session = new GameSession(host, logging, options);
    }

    internal void Quit()
    {
        // The report needs the live session, so it is read before disposal. A second call keeps
        // the earlier report.
        if (_session is not null) _lastReport = View.Report();
        _session?.Dispose();
        _session = null;
    }

    internal void Steer(Vector2 stick) => host.Give(new InputEvent(InputEventKind.Stick, Amount: stick));

    /// <summary>
    /// Remembers the position, so that a later release can happen at the same place.
    /// </summary>
    internal void Point(InputEventKind kind, Vector2 position) => host.Give(new InputEvent(kind, Key.MouseLeft, Pointer = position));

    internal void TakePicture(string name) => host.SaveScreenshot(Path.Combine(pictureFolder, name + ".png"));

    internal void Film(string name, int pictures, int ticksApart) => _film = new FilmRoll(name, pictures, ticksApart);

    internal void LetPass(TimeSpan time) => (host.Clock as SteppedClock)?.Advance(time);
}
