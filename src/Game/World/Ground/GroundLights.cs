namespace Quenvell.Game;

/// <summary>Collects the lamps that shine on the ground in this frame. Each glowing object adds its own whenever it is drawn.</summary>
public sealed class GroundLights
{
    private readonly GroundLamp[] _lamps = new GroundLamp[GroundPainter.MostLamps];
    private int _count;

    public void Add(in GroundLamp lamp)
    {
        if (_count < _lamps.Length) _lamps[_count++] = lamp;
    }

    internal ReadOnlySpan<GroundLamp> Take()
    {
        var taken = _count;
        _count = 0;
        return _lamps.AsSpan(0, taken);
    }
}
