namespace Quenvell.Game;

internal static class WallClock
{
    /// <summary>Now in whole Unix seconds. Timers count in these, so they run on while the game is closed.</summary>
    public static double UnixSeconds(this TimeProvider clock) => clock.GetUtcNow().ToUnixTimeSeconds();
}
