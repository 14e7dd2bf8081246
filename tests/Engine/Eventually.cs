namespace Corvamere.Engine.Tests;

/// <summary>For what another thread does: takes no longer than it has to, and leaves a busy machine the time that it needs.</summary>
internal static class Eventually
{
    private static readonly TimeSpan Limit = TimeSpan.FromMinutes(1);

    public static void True(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(condition, Limit));
}
