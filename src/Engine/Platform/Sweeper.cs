namespace Corvamere.Engine;

/// <summary>
/// Clears garbage away between two pictures, a little at a time. The runtime would wait until there is much of it, and then take a picture or two in the middle
/// of a flight.
/// </summary>
public sealed class Sweeper
{
    /// <summary>Takes a millisecond or two. Somebody who only flies makes so much in a quarter of a minute.</summary>
    private const long BytesOfSweep = 1 << 20;

    /// <summary>Only a scene that is loaded makes so much for one picture, a window at most a quarter of it.</summary>
    private const long BytesOfScene = 8 << 20;

    private long _allocated = GC.GetTotalAllocatedBytes();
    private long _swept;

    /// <summary>After each picture. The runtime may turn a small sweep into a large one, which it does beside the game if nobody waits for it.</summary>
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
    /// What a scene has brought stays, and whatever has outlived two sweeps is left alone by later ones. The player waits for the scene anyway.
    /// </summary>
    private static void Settle()
    {
        GC.Collect(1);
        GC.Collect(1);
    }
}
