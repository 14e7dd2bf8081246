/*
 * Plays a short session on a host that outlives it, and checks that nothing keeps the session's
 * ContentFiles in memory afterwards.
 */
using System.Runtime.CompilerServices;

namespace Quenvell.Tests;

public sealed class EndedGameTest
{
    [Fact]
    public void A_game_that_has_ended_is_forgotten_while_its_host_goes_on()
    {
        var log = new RecordedLog();
        using var host = new HeadlessHost(log);
        var ended = PlayOnce(host, log);

        // Threads that read content ahead may still run for a moment.
        Eventually.True(() => IsForgotten(ended));
        Assert.Empty(log.Warnings);
    }

    private static bool IsForgotten(WeakReference game)
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        return !game.IsAlive;
    }

    /// <summary>
    /// If this were inlined, the session could stay reachable from the caller's frame and might not
    /// be collected.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference PlayOnce(HeadlessHost host, RecordedLog log)
    {
        using var session = new GameSession(host, log, new GameOptions { Beginning = NewGameSO.PastLessons });
        for (var i = 0; i < 120; i++) host.Step(session.Tick);
        // Only a weak reference leaves the method; a strong one would itself keep the object
        // alive.
        return new WeakReference(session.Application.Get<ContentFiles>());
    }
}
