/*
 * Lets a simulated player play twelve sessions with deaths, journeys, quits and crashes, and
 * compares the game's account with Books throughout. Play drives the sessions; PlayTick advances
 * the game and checks what a crash in that tick could leave on the disk. Books continue across
 * ordinary restarts, so anything lost shows up as a difference, while a crash sets both disk and
 * books back to the same state. Random choices come from seeded sources, and the disk is flushed
 * after ticks, to keep a day repeatable.
 */
using System.Collections.Immutable;

namespace Quenvell.Tests;

/// <summary>A day on which a player plays from time to time. The same seed creates the same day.</summary>
internal sealed class DayOfPlay : IDisposable
{
    private const int Sessions = 12;
    private const int JourneySeconds = 40;
    private const int SecondsOfLife = 30;

    private static readonly string[] WaysBack = ["RespawnPlayerButton", "RespawnPlayerButtonAds", "PremiumTachyonButton"];

    private readonly RecordedDisk _disk = new(ImmutableDictionary<string, byte[]>.Empty);
    private readonly Books _books = new();
    private readonly SeededRandom _chance;
    private readonly CasualPlayer _player;
    private readonly PlayedGame _game;

    public DayOfPlay(uint seed)
    {
        (_chance, _player) = (new SeededRandom(seed), new CasualPlayer(seed));
        _game = PlayedGame.FromTitle(new BookkeeperInstaller(_books), new TestBindings(bind => bind.Given<ISaveFiles>(_disk)));
        _game.Host.TicksEachPicture = 600;
        // The books need an opening balance, which can be read only after the game exists.
        _books.Begin(Account.Of(_game.View));
    }

    public IReadOnlyList<string> Warnings => _game.Log.Surprises();

    public Account Account => _books.Now;

    public void Play(int secondsEach)
    {
        Action<TimeSpan>[] waysToLeave = [Quit, Crash, _game.Minimise, CrashMinimised];
        for (var session = 0; session < Sessions; session++)
        {
            for (var second = 0; second < secondsEach; second++)
            {
                // Travels at seconds 20, 60 and 100 of a session, while the next line kills the
                // player at 9, 39 and 69.
                if (second % JourneySeconds == JourneySeconds / 2) Travel();
                if (second % SecondsOfLife == 9) _game.Fire(new ChangePlayerHealthSignal { HealthValue = -1000 });
                else if (!_game.Get<PlayerManager>().IsPlayerAlive) ComeBack();
                PlayTicks(GameTime.TicksPerSecond);
                CheckBalances();
            }

            // Leaves at a random moment, and half of the time exactly while something is being written.
            PlayTicks(_chance.Below(GameTime.TicksPerSecond));
            if (_chance.Chance(0.5f)) PlayUntilSaving();
            _chance.Pick(waysToLeave)(TimeSpan.FromMinutes(_chance.Below(230)));
            // Leaves once more during loading. The books are not reset, so a start that damages
            // the save is noticed below.
            if (_chance.Chance(0.3f)) QuitBeforeTheWorldIsThere();
            PlayUntilInWorld();
            CheckBalances();
        }
    }

    public void Dispose() => _game.Dispose();

    private void CheckBalances()
    {
        Assert.Equal(_books.Now.ToString(), Account.Of(_game.View).ToString());
        Assert.Empty(_books.PaidTwice);
    }

    private void Check(Account found)
    {
        if (_books.FindFault(found) is { } fault) Assert.Fail(fault);
    }

    /// <summary>What the game wrote in its last tick may not be on the disk yet.</summary>
    private void Quit(TimeSpan away)
    {
        _game.Tick();
        _game.Restart(away);
    }

    private void QuitBeforeTheWorldIsThere()
    {
        _game.Tick(_chance.Below(5 * GameTime.TicksPerSecond));
        _game.Restart();
    }

    private void Crash(TimeSpan away)
    {
        var left = _chance.Pick(_disk.States);
        var found = AccountOn(left);
        // Has to come before the restart, since Begin clears the pages that the check searches.
        Check(found);
        _game.Restart(away, () =>
        {
            _disk.GoBackTo(left);
            _books.Begin(found);
        });
    }

    private void CrashMinimised(TimeSpan away)
    {
        _game.Host.Pause();
        _disk.Forget();
        // Pausing must have written everything, so after older states are forgotten, the disk has
        // to match the current account exactly, not just a recent one.
        Assert.Equal(_books.Now.ToString(), AccountOn(_disk.States[0]).ToString());
        Crash(away);
    }

    /// <summary>Returns the account that a start with these files would have.</summary>
    private Account AccountOn(ImmutableDictionary<string, byte[]> files) => Account.Of(_game.View, new RecordedDisk(files));

    private void PlayTicks(int ticks)
    {
        for (var i = 0; i < ticks; i++) PlayTick();
    }

    private void PlayUntilSaving()
    {
        // Every tick first forgets older states, so more than one means that this very tick has
        // written something.
        do PlayTick();
        while (_disk.States.Count == 1 && _game.Get<PlayerManager>().IsPlayerAlive); // While the player is dead, nothing is written.
    }

    private void PlayTick()
    {
        _disk.Forget();
        _game.Steer(_player);
        _game.Tick();
        LetDiskKeepUp();
        // Tries a crash without restarting: any state that the disk went through in this tick must
        // be a valid account.
        if (_disk.States.Count > 1) Check(AccountOn(_chance.Pick(_disk.States)));
    }

    private void PlayUntilInWorld() => _game.PlayUntil(() =>
    {
        // Loading runs its own ticks outside PlayTick, so the disk has to be flushed here as well.
        LetDiskKeepUp();
        return _game.IsInWorld;
    });

    /// <summary>Ticks are faster than a disk, so without this, the same day could not be repeated.</summary>
    private void LetDiskKeepUp() => _game.Get<SaveManager>().Flush();

    private void ComeBack()
    {
        // The window may not be open yet after a death. Nothing happens then, and Play tries again
        // a second later.
        if (_game.Get<WindowsModel>().GetWindow(WindowTypeEnum.PlayerRespawnWindow) is { IsOpen: true } window)
        {
            _game.Do(window.Object.Find<Button>(_chance.Pick(WaysBack)).Click);
        }
    }

    private void Travel() => _game.Fire(new WormholeSignal
    {
        LayerToSwitch = _game.Get<GameECSViewsManager>().CurrentLayerType == LayerTypeEnum.QGP ? LayerTypeEnum.Atom : LayerTypeEnum.QGP,
    });
}
