namespace Quenvell.Tests;

/// <summary>The whole game without a window, played from the first picture by a player who follows a script.</summary>
public sealed class ScriptedGame : IDisposable
{
    private readonly RecordedLog _log = new();
    private readonly HeadlessHost _host;
    private readonly Playthrough _player;

    public ScriptedGame(NewGameSO? beginning = null)
    {
        _host = new HeadlessHost(_log) { TicksEachPicture = 20 };
        _player = new Playthrough(_host, _log, new GameOptions { Beginning = beginning ?? new NewGameSO() }, "");
    }

    public PlayView View => _player.View;

    /// <summary>Called after each tick. May also change the game.</summary>
    public Action<PlayView>? Watched { set => _player.Watched = value; }

    /// <summary>Plays all steps. The game must not log anything unusual.</summary>
    public void Play(string script)
    {
        _player.Play(script);
        Assert.Empty(_log.Surprises());
    }

    public void Dispose()
    {
        _player.Dispose();
        _host.Dispose();
        _log.Dispose();
    }
}
