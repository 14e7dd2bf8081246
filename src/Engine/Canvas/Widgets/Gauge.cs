namespace Corvamere.Engine;

/// <summary>A bar whose filling glides to its value. What was lost or spent stays visible for a moment as a pale trail.</summary>
public class Gauge : Panel
{
    private const float Inset = 3;
    private const float TrailDelay = 0.25f;

    private Glide _filled;
    private Glide _trail;

    public Gauge() => CatchesPointer = false;

    /// <summary>Seconds until the filling has reached a new value.</summary>
    public float Seconds { get; set; } = 0.35f;

    public float Value { get; set => field = Math.Clamp(value, 0, 1); }

    public Gradient Filling { get; set; }

    /// <summary>Opacity of the filling's colour in the empty part, so that a small value still reads as a small part of a whole.</summary>
    public float Track { get; set; }

    /// <summary>Colours of a full bar, if they differ from <see cref="Filling"/>.</summary>
    public Gradient FullFilling { get; set; }

    /// <summary>Shows the next value at once, without gliding. For a bar that now stands for something else.</summary>
    public void Restart()
    {
        _filled = default;
        _trail = default;
    }

    protected override void Draw(Painter paint)
    {
        base.Draw(paint);
        var filled = _filled.Towards(Value, paint.Time, Seconds, Ease.CubicOut);
        var trail = _trail.Towards(Value, paint.Time, Seconds, Ease.CubicOut, TrailDelay);
        if (Track > 0) paint.Fill(Part(1), Radius, Filling.Bottom.WithAlpha(Track));
        if (trail > filled + 0.002f) paint.Fill(Part(trail), Radius, Colour.White.WithAlpha(0.35f));
        if (filled <= 0) return;
        var part = Part(filled);
        var fill = filled >= 1 && FullFilling != default ? FullFilling : Filling;
        paint.Surface(part, new Surface
        {
            Radius = Radius, Fill = fill, Border = 1, Edge = Colour.White.WithAlpha(0.3f), EdgeFade = 0.45f,
            Sheen = new Vector2(0.28f, part.Height * 0.55f), Glow = fill.Bottom.WithAlpha(0.35f), GlowSoftness = 7,
        });
    }

    /// <summary>A part is never shorter than it is high, so that its ends stay round.</summary>
    private Box Part(float share)
    {
        var inner = Area.Inset(Inset);
        return inner with { Width = MathF.Max(inner.Height, inner.Width * share) };
    }
}
