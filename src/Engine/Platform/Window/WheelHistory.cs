using System.Collections.Concurrent;

namespace Corvamere.Engine;

/// <summary>
/// How far the wheel was turned between two looks at the window. Of several notches the window library keeps only the last; the system tells of
/// each, a little earlier or later.
/// </summary>
internal sealed class WheelHistory
{
    private readonly ConcurrentQueue<(float Lines, long Time)> _heard = new();
    private float _open;
    private bool _wasSilent;

    /// <summary>The system tells of a notch, upwards if it is positive. Any thread may call this.</summary>
    public void Note(float lines, long time) => _heard.Enqueue((lines, time));

    /// <param name="told">What the library tells, which knows whether the window was meant.</param>
    /// <param name="until">When it looked.</param>
    public float Take(float told, long until)
    {
        while (_heard.TryPeek(out var heard) && heard.Time < until)
        {
            _heard.TryDequeue(out _);
            _open += heard.Lines;
        }

        if (told == 0)
        {
            // The library may see it at its next look. After that it was for another window.
            if (_wasSilent) _open = 0;
            _wasSilent = true;
            return 0;
        }

        _wasSilent = false;
        var turned = told * _open > told * told ? _open : told;
        _open -= turned; // Below zero the library was faster.
        return turned;
    }
}
