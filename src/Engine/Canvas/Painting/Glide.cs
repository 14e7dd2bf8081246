namespace Corvamere.Engine;

/// <summary>A number that moves smoothly towards a goal. Widgets ask for its current value in each frame.</summary>
public struct Glide
{
    private float _from;
    private float _to;
    private double _start;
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
            _start = now + delay;
        }

        return At(now, seconds, ease);
    }

    private readonly float At(double now, float seconds, Ease ease) =>
        now >= _start + seconds ? _to : now <= _start ? _from : _from + (_to - _from) * ease.At((float)(now - _start) / seconds);
}
