namespace Quenvell.Tests;

/// <summary>
/// The whole game without a window, for tests that play it. <see cref="Play"/> runs ticks. <see cref="LetPass"/> advances the clock as if the game had been
/// away. Additional installers replace what the game binds.
/// </summary>
public sealed class PlayedGame : IDisposable
{
    private const double LongPlay = 4;
    private const int TicksEachPictureOfLongPlay = 12;

    private readonly GameOptions _options;
    private GameSession _session;
    private Action _tick;

    public PlayedGame(params object[] installers) : this(false, NewGameSO.PastLessons, installers)
    {
    }

    private PlayedGame(bool startsWithTitle, NewGameSO beginning, object[] installers)
    {
        Host = new HeadlessHost(Log);
        _options = new GameOptions
        {
            StartsWithTitle = startsWithTitle,
            Beginning = beginning,
            Installers = installers,
            ContentAssemblies = [typeof(PlayedGame).Assembly],
        };
        _session = new GameSession(Host, Log, _options);
        _tick = _session.Tick;
    }

    public RecordedLog Log { get; } = new();

    public HeadlessHost Host { get; }

    /// <summary>Starts a new game with the first picture of the intro.</summary>
    public static PlayedGame FromStart(params object[] installers) => new(true, new NewGameSO(), installers);

    /// <summary>Starts a game of a player who knows the intro and all lessons, and goes from the title to the world.</summary>
    public static PlayedGame FromTitle(params object[] installers)
    {
        var game = new PlayedGame(
            true, NewGameSO.PastLessons, [new TestBindings(static bind => bind.Given(new GameStatesSO { SkipIntro = true })), .. installers]);
        game.Host.TicksEachPicture = TicksEachPictureOfLongPlay;
        game.PlayUntil(() => game.IsInWorld);
        game.Host.TicksEachPicture = 1;
        return game;
    }

    public PlayView View => new(_session.Application);

    public T Get<T>() where T : notnull => _session.Application.Get<T>();

    public void Fire<T>(T signal) => Do(() => Get<SignalBus>().Fire(signal));

    /// <summary>Returns a list that receives every signal of this type from now on.</summary>
    public List<T> Listen<T>()
    {
        var heard = new List<T>();
        Get<SignalBus>().Subscribe<T>(heard.Add);
        return heard;
    }

    /// <summary>Runs game code between two ticks.</summary>
    public void Do(Action action) => _session.Application.Run(action);

    /// <summary>Lets the player set the position of the stick for the next tick.</summary>
    public void Steer(CasualPlayer player) =>
        Host.Give(new InputEvent(InputEventKind.Stick, Amount: player.Steer(View)));

    public void Tick(int ticks = 1)
    {
        for (var i = 0; i < ticks; i++) Host.Step(_tick);
    }

    /// <summary>Drawing takes longer than a tick, so a long play draws only some of the pictures.</summary>
    public void Play(double seconds)
    {
        var before = Host.TicksEachPicture;
        if (seconds > LongPlay) Host.TicksEachPicture = Math.Max(before, TicksEachPictureOfLongPlay);
        Tick((int)Math.Round(seconds * GameTime.TicksPerSecond));
        Host.TicksEachPicture = before;
    }

    public void PlayUntil(Func<bool> condition, int mostTicks = 3600)
    {
        var before = Host.TicksEachPicture;
        for (var tick = 0; !condition(); tick++)
        {
            if (tick == mostTicks) Assert.Fail($"This did not happen within {mostTicks} ticks.");
            if (tick == (int)LongPlay * GameTime.TicksPerSecond) Host.TicksEachPicture = Math.Max(before, TicksEachPictureOfLongPlay);
            Tick();
        }

        Host.TicksEachPicture = before;
    }

    /// <summary>Whether the game has left the title and shows the world.</summary>
    public bool IsInWorld => this.IsShown(SceneTypeEnum.Game);

    public void LetPass(TimeSpan time)
    {
        Host.Clock.Advance(time);
        Tick(3);
    }

    /// <summary>Minimises the window and restores it after this time.</summary>
    public void Minimise(TimeSpan away)
    {
        Host.Pause();
        Host.Clock.Advance(away);
        Host.Resume();
    }

    /// <summary>Closes the game and starts it again with its saves.</summary>
    public void Restart(TimeSpan away = default, Action? meanwhile = null)
    {
        _session.Dispose();
        meanwhile?.Invoke();
        Host.Clock.Advance(away);
        _session = new GameSession(Host, Log, _options);
        _tick = _session.Tick;
    }

    public void Dispose()
    {
        _session.Dispose();
        Host.Dispose();
        Log.ExpectNoErrors();
    }
}
