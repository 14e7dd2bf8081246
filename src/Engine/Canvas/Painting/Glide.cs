namespace Corvamere.Engine;

/// <summary>A number that moves smoothly towards a goal. Widgets ask for its current value in each frame.</summary>
public struct Glide
{
    /// <summary>Most seconds of a new motion that may have passed since the last frame. On a slow machine, short motions are then over at once.</summary>
    private const double MostMissed = 0.1;

    private float _from;
    private float _to;
    private double _start;
    private double _last;
    private bool _hasGoal;

    /// <summary>Returns the current value. A new goal starts a new motion from there. The first goal is reached at once.</summary>
    public float Towards(float goal, double now, float seconds, Ease ease, float delay = 0)
    {
        if (!_hasGoal)
        {
            _from = goal;
            _to = goal;
            _start = now;
            _hasGoal = true;
        }

        if (goal != _to)
        {
            _from = At(now, seconds, ease);
            _to = goal;
            _start = Math.Max(_last, now - MostMissed) + delay;
        }

        _last = now;
        return At(now, seconds, ease);
    }

    private readonly float At(double now, float seconds, Ease ease)
    {
        if (now >= _start + seconds) return _to;
        return now <= _start ? _from : float.Lerp(_from, _to, ease.At((float)(now - _start) / seconds));
    }
}
