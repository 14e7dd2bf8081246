namespace Corvamere.Engine;

/// <summary>
/// Clears garbage away between two pictures, before the runtime does. That would wait until there is much of it, and then take a picture or two in the middle
/// of a flight.
/// </summary>
public sealed class Sweeper
{
    private const double SecondsBetweenSweeps = 20;

    /// <summary>Only a scene that is loaded makes so much for one picture, a window at most a quarter of it.</summary>
    private const long BytesOfScene = 8 << 20;

    private long _allocated = GC.GetTotalAllocatedBytes();
    private double _rested;

    /// <param name="seconds">Since the last picture.</param>
    public void SweepIfDue(double seconds)
    {
        var before = _allocated;
        _allocated = GC.GetTotalAllocatedBytes();
        _rested += seconds;
        if (_allocated - before > BytesOfScene) Settle();
        else if (_rested > SecondsBetweenSweeps) GC.Collect(0);
        else return;
        _rested = 0;
    }

    /// <summary>
    /// What a scene has brought stays, and whatever has outlived two sweeps is left alone by all later ones. The player waits for the scene anyway.
    /// </summary>
    private static void Settle()
    {
        GC.Collect(1);
        GC.Collect(1);
    }
}
