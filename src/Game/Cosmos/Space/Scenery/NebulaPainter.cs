/*
 * Draws one sprite of gas and then 14 stars over its inner part. All variety comes from the seed,
 * with nothing stored between frames, so a caller must pass the same seed each time to keep a
 * nebula's look.
 */
namespace Quenvell.Game;

/// <summary>Draws nebulae with the young stars that light them.</summary>
public sealed class NebulaPainter(RenderAssets assets)
{
    private const int YoungStars = 14;

    /// <summary>Colour of a star that is neither hot nor cool.</summary>
    internal static readonly Vector3 Starlight = new(1, 0.95f, 0.9f);

    private static readonly (Vector3 Inner, Vector3 Outer)[] Gases =
    [
        (new(0.30f, 0.55f, 1.00f), new(1.00f, 0.10f, 0.30f)),
        (new(0.08f, 0.75f, 0.80f), new(0.08f, 0.16f, 0.95f)),
        (new(1.00f, 0.50f, 0.65f), new(0.38f, 0.08f, 1.00f)),
        (new(0.10f, 0.70f, 0.75f), new(1.00f, 0.30f, 0.08f)),
    ];

    private readonly Material _star = assets.Material("Stars/FarStar");
    private readonly Material _nebula = assets.Material("Space/Nebula");

    /// <param name="own">A seed that makes this nebula look different from others.</param>
    /// <param name="light">Brightness from 0 to 1.</param>
    public void Draw(Frame frame, int own, Vector3 place, float radius, float light)
    {
        if (!frame.View.Sees(place, radius)) return;
        // A part of 0.6 gives 2.4 and so the third pair. The index fits only while the part is
        // below 1.
        var (inner, outer) = Gases[(int)(SeededRandom.PartOf(own + 5) * Gases.Length)];
        frame.Add(_nebula, Instance.Sprite(place, radius, inner, light, 0, new Vector4(outer, SeededRandom.PartOf(own + 6))));
        for (var i = 0; i < YoungStars; i++)
        {
            // The offsets 10, 110 and 210 keep the three series of seeds apart for up to 100
            // stars.
            var far = SeededRandom.PartOf(own + i + 10);
            var turn = SeededRandom.PartOf(own + i + 110) * MathF.Tau;
            var size = SeededRandom.PartOf(own + i + 210);
            var (sin, cos) = MathF.SinCos(turn);
            var at = place + new Vector3(cos * far, 0.5f * size, sin * far) * (0.42f * radius);
            // The cube keeps most stars small: a size of 0.5 gives about 0.009 of the radius, and
            // 1 gives 0.025.
            var half = radius * light * (0.007f + 0.018f * size * size * size);
            var rays = new Vector4(size > 0.6f ? 1 : 0.2f, 0, 0, 0);
            frame.Add(_star, Instance.Sprite(at, half, Vector3.Lerp(inner, Starlight, 0.4f), light * light, far * 40, rays));
        }
    }
}
