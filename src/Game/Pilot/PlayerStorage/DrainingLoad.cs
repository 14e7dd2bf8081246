namespace Quenvell.UI;

/// <summary>The load as it is displayed. It grows at once, but shrinks over a short time.</summary>
internal sealed class DrainingLoad
{
    /// <summary>Seconds until the display is empty after unloading.</summary>
    private const float Seconds = 0.5f;

    private float _perSecond;
    private float _shown;

    /// <summary>Must be called once per tick with the actual load. Returns the displayed one.</summary>
    public float Tick(float load, float seconds)
    {
        if (load >= _shown)
        {
            _shown = load;
            _perSecond = 0;
            return load;
        }

        if (_perSecond == 0) _perSecond = (_shown - load) / Seconds;
        return _shown = Math.Max(load, _shown - _perSecond * seconds);
    }
}
