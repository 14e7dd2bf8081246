namespace Quenvell.Game;

internal static class WallClock
{
    /// <summary>Current Unix time in whole seconds. Timers use it, so they continue while the game is closed.</summary>
    public static double UnixSeconds(this TimeProvider clock) => clock.GetUtcNow().ToUnixTimeSeconds();
}
