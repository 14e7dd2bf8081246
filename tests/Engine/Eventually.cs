namespace Corvamere.Engine.Tests;

/// <summary>For what disks and other threads do in their own time. Only a test that fails waits to the end.</summary>
internal static class Eventually
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    public static void Holds(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(condition, Patience));
}
