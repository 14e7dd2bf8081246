namespace Quenvell.Game;

/// <summary>Draws the embers of a star whose core has been taken: a faint glow, and sparks that circle it. Closer sparks are faster.</summary>
public sealed class EmbersPainter(RenderAssets assets)
{
    private const int Sparks = 70;
    private const float Nearest = 14, Farthest = 150;

    /// <summary>Speed of the nearest sparks, in world units per second.</summary>
    private const float Pace = 5;

    private const float HeartRadius = 34;

    private static readonly Vector3 Hot = Light.FromColour(0xFFB46A);

    private readonly Material _spark = assets.Material("Stars/FarStar");
    private readonly Material _glow = assets.Material("Particles/Glow");

    /// <param name="light">Colour of the star's light.</param>
    public void Draw(Frame frame, Vector3 place, Vector3 light)
    {
        if (!frame.View.Sees(place, Farthest)) return;
        var time = frame.Clock;
        frame.Add(_glow, Instance.Sprite(place, HeartRadius, Vector3.Lerp(light, Hot, 0.5f), 0.6f + 0.12f * MathF.Sin(time * 0.7f)));
        for (var i = 0; i < Sparks; i++)
        {
            var first = SeededRandom.PartOf(i + 300);
            var second = SeededRandom.PartOf(i + 1300);
            var third = SeededRandom.PartOf(i + 2300);
            var away = float.Lerp(Nearest, Farthest, first * first);
            var (sin, cos) = MathF.SinCos(second * MathF.Tau + time * Pace / MathF.Sqrt(Nearest * away));
            var at = place + new Vector3(cos * away, (third - 0.5f) * 0.3f * away, sin * away);
            var glow = (0.5f + 0.5f * MathF.Sin(time * (0.4f + third) + 9 * second)) * (1 - 0.6f * first);
            frame.Add(_spark, Instance.Sprite(at, 1 + 2 * third * third, Vector3.Lerp(Hot, light, second), glow, second * 20));
        }
    }
}
