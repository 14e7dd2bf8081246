namespace Quenvell.Main;

/// <summary>Lights that rush past the player during a change of scenes.</summary>
public sealed class Passage : Widget
{
    private const int Count = 110;
    private const float SecondsToPass = 1.6f;

    /// <summary>Number of dots in the tail of each light.</summary>
    private const int Tail = 12;

    protected override void Draw(Painter paint)
    {
        var time = (float)(paint.Time % 3600) / SecondsToPass;
        var centre = Area.Centre;
        var reach = 0.62f * Area.Width;
        paint.Soft(Box.Around(centre, 60, 60), 30, Palette.Violet.WithAlpha(0.55f), 0.6f * reach, addsLight: true);
        paint.Soft(Box.Around(centre, 20, 20), 10, Palette.Pink.WithAlpha(0.5f), 0.25f * reach, addsLight: true);
        for (var i = 0; i < Count; i++)
        {
            var turn = MathF.SinCos(MathF.Tau * SeededRandom.PartOf(i));
            var kind = SeededRandom.PartOf(i + Count);
            var way = (SeededRandom.PartOf(i + 2 * Count) + time * (0.7f + 0.6f * kind)) % 1;
            var light = Palette.Cyan.Towards(kind > 0.7f ? Palette.Gold : Palette.Pink, kind);
            for (var j = 0; j < Tail; j++)
            {
                var depth = way - 0.005f * j;
                if (depth <= 0) break;
                var distance = reach * (0.05f + depth * depth);
                var width = 2 + 13 * depth * depth;
                var alpha = Math.Min(1, depth * 4) * (1 - j / (float)Tail);
                var spot = Box.Around(centre + distance * new Vector2(turn.Cos, turn.Sin), width, width);
                paint.Soft(spot, width / 2, light.WithAlpha(0.35f * alpha), width, addsLight: true);
                if (j == 0) paint.Fill(spot, width / 2, light.WithAlpha(alpha));
            }
        }
    }
}
