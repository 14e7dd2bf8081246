namespace Corvamere.Engine.Tests;

public sealed class MathsTest
{
    [Fact]
    public void Every_ease_leads_from_start_to_end_without_a_jump()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal((0, 1), (ease.At(0), ease.At(1)));
            for (var i = 0; i < 100; i++) Assert.InRange(ease.At((i + 1) / 100f) - ease.At(i / 100f), -0.2f, 0.2f);
        }
    }

    [Fact]
    public void A_spline_passes_its_points_at_an_even_pace()
    {
        SplinePoint[] points =
        [
            new(new Vector3(0, 0, 0)), new(new Vector3(10, 0, 0), new Vector4(1)), new(new Vector3(60, 5, 40)), new(new Vector3(61, 5, 40)),
        ];
        var spline = new Spline(points);

        const int steps = 200;
        for (var i = 0; i < steps; i++)
        {
            var way = spline.Position((i + 1f) / steps) - spline.Position((float)i / steps);
            Assert.Equal(spline.Length / steps, way.Length(), spline.Length / steps * 0.1f);
            Assert.InRange(Vector3.Dot(Vector3.Normalize(way), spline.Direction((i + 0.5f) / steps)), 0.97f, 1.001f);
        }

        Assert.Equal((points[0].Position, points[3].Position), (spline.Position(0), spline.Position(1)));
        Assert.InRange(spline.Values(10 / spline.Length).X, 0.95f, 1);

        foreach (ref var point in points.AsSpan()) point = point with { Position = point.Position * 2 };
        var length = spline.Length;
        spline.Set(points);
        Assert.Equal(length * 2, spline.Length, 0.01f);
    }

    [Fact]
    public void Noise_is_smooth_and_uses_its_range()
    {
        var (low, high) = (1f, 0f);
        for (var i = -5000; i < 5000; i++)
        {
            var (x, y) = (i * 0.05f, i * 0.0213f);
            foreach (var (here, near) in new[] { (Noise.At(x), Noise.At(x + 0.01f)), (Noise.At(x, y), Noise.At(x + 0.01f, y)) })
            {
                Assert.InRange(here, 0, 1);
                Assert.Equal(here, near, 0.03f);
                (low, high) = (Math.Min(low, here), Math.Max(high, here));
            }
        }

        Assert.InRange(low, 0, 0.15f);
        Assert.InRange(high, 0.85f, 1);
    }

    [Fact]
    public void Seeded_chance_repeats_itself_and_is_fair()
    {
        var random = new SeededRandom(100);
        var counts = new int[6];
        for (var i = 0; i < 6000; i++) counts[random.Below(6)]++;
        Assert.All(counts, count => Assert.InRange(count, 850, 1150));

        var kept = random.State;
        var next = random.Between(5, 7);
        Assert.InRange(next, 5, 7);
        Assert.Equal(next, new SeededRandom(0) { State = kept }.Between(5, 7));
        Assert.Equal(5, Enumerable.Range(0, 5).Select(seed => new SeededRandom((uint)seed).Next()).Distinct().Count());
    }
}
