namespace Corvamere.Engine;

/// <summary>
/// Small pictures that burst out of a place and, if there is a goal, fly to it. The widget fills its canvas, shows one burst at a time and can be used again.
/// </summary>
public sealed class Burst : Widget
{
    // Multiples of these steps are spread evenly over a square without a visible pattern, for any number of pictures.
    private const float TurnStep = 0.7548777f;
    private const float WayStep = 0.5698403f;

    private readonly Image _look = new();
    private Vector2 _from;
    private Vector2 _rim;
    private Vector3? _worldFrom;
    private Vector2? _goal;
    private Tween? _tween;
    private float _before;
    private float _now;

    public Burst() => Anchor = Anchor.Fill;

    /// <summary>Raised when the last picture has arrived. Not raised if the burst is cleared.</summary>
    public event Action? Finished;

    public Sprite? Sprite { get; set; }

    /// <summary>Each picture has a colour between these two.</summary>
    public Gradient Tint { get; set; } = Colour.White;

    public int Amount { get; set; } = 12;

    public float PictureSize { get; set; } = 34;

    /// <summary>Distance over which the pictures scatter.</summary>
    public float Spread { get; set; } = 90;

    /// <summary>Index at which the pattern starts. Bursts that start together from one place need different indices, otherwise they cover each other.</summary>
    public int First { get; set; }

    /// <summary>Whether the pictures start around the edge of the widget, so that they don't hide its text.</summary>
    public bool FromRim { get; set; }

    /// <summary>Seconds for which each picture flies.</summary>
    public float Seconds { get; set; } = 0.7f;

    /// <summary>Seconds between two pictures.</summary>
    public float Gap { get; set; } = 0.03f;

    public bool IsPlaying => _tween is { IsRunning: true };

    /// <summary>Number of pictures that have started so far.</summary>
    public int Emitted => IsPlaying ? Math.Clamp((int)(_now / Math.Max(Gap, 1e-3f)) + 1, 0, Amount) : 0;

    public void Play(Tweens tweens, Widget from, Widget? goal = null)
    {
        _worldFrom = null;
        _from = MiddleOf(from);
        _rim = FromRim ? ToCanvas(from.ScreenBox.Position + from.ScreenBox.Size) - _from : default;
        Start(tweens, goal);
    }

    /// <summary>Starts at a point in the world, even if that point moves on the screen.</summary>
    public void Play(Tweens tweens, Vector3 from, Widget? goal = null)
    {
        _worldFrom = from;
        _rim = default;
        Start(tweens, goal);
    }

    /// <summary>Removes all pictures at once. <see cref="Finished"/> isn't raised.</summary>
    public void Clear()
    {
        _tween?.Stop();
        _tween = null;
    }

    protected override void Draw(Painter paint)
    {
        if (!IsPlaying || Sprite is null) return;
        if (_worldFrom is { } point) _from = Canvas?.FromScreen(paint.View.ToScreen(point)) ?? default;
        var now = float.Lerp(_before, _now, paint.Part);
        for (var i = 0; i < Amount; i++)
        {
            var part = (now - i * Gap) / Seconds;
            if (part is <= 0 or >= 1) continue;
            var (place, size) = _goal is { } goal ? Towards(goal, First + i, part) : Away(First + i, part);
            _look.Tint = Tint.Top.Towards(Tint.Bottom, i * 0.618f % 1);
            Sprite.Draw(paint, Box.Around(place, size, size), _look);
        }
    }

    private Vector2 MiddleOf(Widget widget) => ToCanvas(widget.ScreenBox.Centre);

    private Vector2 ToCanvas(Vector2 pixel) => Canvas?.FromScreen(pixel) ?? default;

    private void Start(Tweens tweens, Widget? goal)
    {
        Clear();
        _goal = goal is null ? null : MiddleOf(goal);
        var whole = Seconds + Gap * (Amount - 1);
        _before = 0;
        _now = 0;
        _tween = tweens.Value(0, whole, whole, now => (_before, _now) = (_now, now), Lifetime).Eased(Ease.Linear).WhenDone(() => Finished?.Invoke());
    }

    private static Vector2 DirectionOf(int index)
    {
        var (sin, cos) = MathF.SinCos(index * TurnStep * MathF.Tau);
        return new Vector2(cos, sin);
    }

    private Vector2 StartOf(int index) => _from + DirectionOf(index) * _rim;

    private Vector2 Scatter(int index) => DirectionOf(index) * Spread * (0.3f + 0.7f * MathF.Sqrt(index * WayStep % 1));

    private (Vector2 Place, float Size) Towards(Vector2 goal, int index, float part)
    {
        var way = Ease.CubicInOut.At(part);
        var start = StartOf(index);
        var bend = start + Scatter(index) * 2;
        var place = Vector2.Lerp(Vector2.Lerp(start, bend, way), Vector2.Lerp(bend, goal, way), way);
        return (place, PictureSize * Math.Min(1, part * 6) * (1 - 0.4f * way));
    }

    private (Vector2 Place, float Size) Away(int index, float part) =>
        (StartOf(index) + Scatter(index) * Ease.CubicOut.At(part) + new Vector2(0, Spread * 0.5f * part * part),
            PictureSize * Math.Min(1, part * 6) * (1 - part * part));
}
