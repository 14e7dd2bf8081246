namespace Corvamere.Engine;

/// <summary>
/// Collects garbage between two frames, a little at a time. Otherwise the runtime would wait for a lot of garbage, and then interrupt the game for a frame or
/// two.
/// </summary>
public sealed class Sweeper
{
    /// <summary>Garbage of this size takes one or two milliseconds to collect. Mere flying produces it in about 15 seconds.</summary>
    private const long BytesOfSweep = 1 << 20;

    /// <summary>Only loading a scene allocates this much within one frame. Opening a window takes at most a quarter of it.</summary>
    private const long BytesOfScene = 8 << 20;

    private long _allocated = GC.GetTotalAllocatedBytes();
    private long _swept;

    /// <summary>Called after each frame. Small collections don't block, so if the runtime decides to do a large one, it happens in the background.</summary>
    public void SweepIfDue()
    {
        var before = _allocated;
        _allocated = GC.GetTotalAllocatedBytes();
        if (_allocated - before > BytesOfScene) Settle();
        else if (_allocated - _swept > BytesOfSweep) GC.Collect(0, GCCollectionMode.Forced, blocking: false);
        else return;
        _swept = _allocated;
    }

    /// <summary>
    /// Moves what a scene has loaded to the oldest generation, which later small collections skip. The player is waiting for the scene anyway.
    /// </summary>
    private static void Settle()
    {
        GC.Collect(1);
        GC.Collect(1);
    }
}
