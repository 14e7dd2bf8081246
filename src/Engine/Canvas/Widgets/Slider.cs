namespace Corvamere.Engine;

/// <summary>A knob on a bar. In content, <see cref="Min"/> and <see cref="Max"/> must be set before <see cref="Value"/>.</summary>
public class Slider : Panel
{
    /// <summary>With more steps than this, the marks would be too close to each other.</summary>
    private const int MostMarks = 12;

    private Glide _place;

    /// <summary>Raised when the value changes, even if code has set it.</summary>
    public event Action<float>? ValueChanged;

    public float Min { get; set; }

    public float Max { get; set; } = 1;

    /// <summary>Whether only whole numbers are allowed.</summary>
    public bool Steps { get; set; }

    /// <summary>Height of the lower part in which the bar runs. The part above can be pressed as well. At 0 the bar takes the whole height.</summary>
    public float Rail { get; set; }

    public Gradient Filling { get; set; } = new(Palette.Cyan, Palette.Azure);

    public float Value
    {
        get;
        set
        {
            value = Math.Clamp(Steps ? MathF.Round(value) : value, Min, MathF.Max(Min, Max));
            if (value == field) return;
            field = value;
            ValueChanged?.Invoke(value);
        }
    }

    protected internal override bool TakesPresses => true;

    /// <summary>Distance from each end at which the knob stops.</summary>
    private float Reach => (Rail > 0 ? Rail : Area.Height) / 2;

    protected internal override void OnPointerDown(Vector2 point) => OnPointerMove(point);

    protected internal override void OnPointerMove(Vector2 point)
    {
        if (IsInteractable) Value = Min + (Max - Min) * Math.Clamp((point.X - Reach) / (Area.Width - 2 * Reach), 0, 1);
    }

    protected internal override void OnWheel(Vector2 lines) => Value += lines.Y * (Steps ? 1 : (Max - Min) / 20);

    protected override void Draw(Painter paint)
    {
        var share = Max > Min ? (Value - Min) / (Max - Min) : 0;
        share = _place.Towards(share, paint.Time, 0.08f, Ease.QuadOut);
        var middle = Area.Height - Reach;
        var knob = Reach + (Area.Width - 2 * Reach) * share;
        var track = new Box(0, middle - 7, Area.Width, 14);
        paint.Surface(track, Surface);
        var filled = track.Inset(3);
        var fill = Interactable ? Filling : Palette.Muted;
        paint.Surface(filled with { Width = knob }, new Surface { Radius = 7, Fill = fill, Sheen = new Vector2(0.28f, 5) });
        if (Steps && Max - Min <= MostMarks) MarkSteps(paint, middle, knob);
        paint.Surface(Box.Around(new Vector2(knob, middle), 30, 30), new Surface
        {
            Radius = 15, Fill = new Gradient(Colour.White, fill.Top), Border = 2, Edge = Colour.White.WithAlpha(0.9f), Shadow = new Vector3(3, 7, 0.55f),
            Glow = IsHovered ? fill.Top.WithAlpha(0.5f) : default, GlowSoftness = 12,
        });
    }

    private void MarkSteps(Painter paint, float middle, float knob)
    {
        for (var step = 0; step <= Max - Min; step++)
        {
            var place = Reach + (Area.Width - 2 * Reach) * step / Math.Max(1, Max - Min);
            paint.Surface(Box.Around(new Vector2(place, middle), 20, 20), new Surface
            {
                Radius = 10, Fill = place <= knob ? Filling.Top : Surface.Fill, Border = 2.5f, Edge = Colour.White.WithAlpha(place <= knob ? 0.95f : 0.6f),
            });
        }
    }
}
