namespace Corvamere.Engine.Tests;

/// <summary>Waits for the work of another thread. Returns as soon as the condition is met, and allows a busy machine enough time.</summary>
internal static class Eventually
{
    private static readonly TimeSpan Limit = TimeSpan.FromMinutes(1);

    public static void True(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(condition, Limit));
}
