namespace Quenvell.Main;

/// <summary>Specks of light that drift upwards, so that a screen on which one waits is not dead.</summary>
public sealed class Motes : Widget
{
    private const int Count = 40;
    private const float SecondsToCross = 26;

    protected override void Draw(Painter paint)
    {
        var time = (float)(paint.Time % 3600) / SecondsToCross;
        for (var i = 0; i < Count; i++)
        {
            var (place, size) = (SeededRandom.Own(i), SeededRandom.Own(i + Count));
            var way = (SeededRandom.Own(i + 2 * Count) + time * (0.6f + size)) % 1;
            var sway = 0.02f * MathF.Sin(MathF.Tau * (time * 3 + place));
            var (centre, width) = (new Vector2((place + sway) * Area.Width, (1 - way) * Area.Height), 3 + 6 * size);
            var light = Palette.Cyan.Towards(Palette.Violet, place).WithAlpha(MathF.Sin(MathF.PI * way));
            paint.Soft(Box.Around(centre, width * 2, width * 2), width, light.WithAlpha(0.5f * light.Alpha), width * 2, addsLight: true);
            paint.Fill(Box.Around(centre, width, width), width / 2, light);
        }
    }
}
