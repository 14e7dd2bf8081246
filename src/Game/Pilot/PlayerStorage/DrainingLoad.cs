namespace Quenvell.UI;

/// <summary>A load as it is shown: what comes is there at once, what leaves runs out for a moment.</summary>
internal sealed class DrainingLoad
{
    /// <summary>A load that comes home sets out within this time.</summary>
    private const float Seconds = 0.5f;

    private float _perSecond;
    private float _shown;

    /// <summary>Call it once a tick with what there is.</summary>
    public float Tick(float load, float seconds)
    {
        if (load >= _shown)
        {
            (_shown, _perSecond) = (load, 0);
            return load;
        }

        if (_perSecond == 0) _perSecond = (_shown - load) / Seconds;
        return _shown = Math.Max(load, _shown - _perSecond * seconds);
    }
}
