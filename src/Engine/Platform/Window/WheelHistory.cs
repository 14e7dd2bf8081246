using System.Collections.Concurrent;

namespace Corvamere.Engine;

/// <summary>
/// Finds out how far the wheel was turned between two frames. If there are several notches, the window library only keeps the last. The system reports each of
/// them, but a little earlier or later.
/// </summary>
internal sealed class WheelHistory
{
    private readonly ConcurrentQueue<(float Lines, long Time)> _heard = new();
    private float _open;
    private bool _wasSilent;

    /// <summary>Adds a notch that the system has reported; a positive number means upwards. Can be called on any thread.</summary>
    public void Note(float lines, long time) => _heard.Enqueue((lines, time));

    /// <param name="told">What the window library reports. It ignores notches that were meant for other windows.</param>
    /// <param name="until">When the library read its input.</param>
    public float Take(float told, long until)
    {
        while (_heard.TryPeek(out var heard) && heard.Time < until)
        {
            _heard.TryDequeue(out _);
            _open += heard.Lines;
        }

        if (told == 0)
        {
            // The library may report the notch at the next frame. If it doesn't, the notch was meant for another window.
            if (_wasSilent) _open = 0;
            _wasSilent = true;
            return 0;
        }

        _wasSilent = false;
        var turned = told * _open > told * told ? _open : told;
        _open -= turned; // Negative if the library has reported a notch before the system did.
        return turned;
    }
}
