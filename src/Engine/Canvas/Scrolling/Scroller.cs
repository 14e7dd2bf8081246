namespace Corvamere.Engine;

/// <summary>A position on a line that follows the pointer, continues to move when released, and stops within its limits or at a goal.</summary>
internal struct Scroller
{
    private const float Friction = 0.94f;
    private const float Follow = 0.2f;

    private float? _goal;
    private float _speed;
    private float _lastDrag;
    private bool _isDragged;
    private bool _isTurned;

    public float Place { get; private set; }

    public readonly bool Rests => !_isDragged && _goal is null && _speed == 0;

    /// <summary>Whether the player drags or has turned the wheel. After a drag, the line may move on alone.</summary>
    public readonly bool FollowsPlayer => _isDragged || (_isTurned && _goal is not null);

    /// <summary>The position at which the movement will stop.</summary>
    public readonly float Destination => _goal ?? Place + _speed / (1 - Friction);

    public void Jump(float place)
    {
        Place = place;
        _goal = null;
        _speed = 0;
    }

    /// <param name="isTurned">Whether the player has turned the wheel.</param>
    public void GlideTo(float place, bool isTurned = false) => (_goal, _speed, _isTurned) = (place, 0, isTurned);

    public void Grab(float at)
    {
        _isDragged = true;
        _lastDrag = at;
        _goal = null;
        _speed = 0;
    }

    public void Drag(float at)
    {
        if (!_isDragged) return;
        Place += _lastDrag - at;
        _speed = _speed * 0.5f + (_lastDrag - at) * 0.5f;
        _lastDrag = at;
    }

    public void LetGo() => _isDragged = false;

    public void Tick(float end)
    {
        if (_isDragged)
        {
            _speed *= 0.8f;
            return;
        }

        if (_goal is { } goal)
        {
            Place += (goal - Place) * Follow;
            if (MathF.Abs(goal - Place) < 0.3f) (Place, _goal) = (goal, null);
            return;
        }

        Place += _speed;
        _speed = MathF.Abs(_speed) < 0.1f ? 0 : _speed * Friction;
        if (Place < 0 || Place > end) GlideTo(Math.Clamp(Place, 0, end));
    }
}
