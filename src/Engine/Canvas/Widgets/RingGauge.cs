namespace Corvamere.Engine;

public class RingGauge : Widget
{
    private Glide _filled;

    public float Value { get; set => field = Math.Clamp(value, 0, 1); }

    public float Thickness { get; set; } = 6;

    /// <summary>Colours at the start and at the end of the filled part.</summary>
    public Gradient Filling { get; set; } = new(Palette.Violet, Palette.Cyan);

    public Colour Track { get; set; } = Colour.Rgb(0x120D33);

    /// <summary>Shows the value at once, without gliding.</summary>
    public void Jump(float value) => (Value, _filled) = (value, default);

    protected override void Draw(Painter paint)
    {
        var radius = MathF.Min(Area.Width, Area.Height) / 2;
        if (Track.Alpha > 0) paint.Arc(Area.Centre, radius, Thickness, 0, 1, Track, Track);
        paint.Arc(Area.Centre, radius, Thickness, 0, _filled.Towards(Value, paint.Time, 0.35f, Ease.CubicOut), Filling.Top, Filling.Bottom);
    }
}
