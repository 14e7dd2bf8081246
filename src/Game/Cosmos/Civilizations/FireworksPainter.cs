namespace Quenvell.Game;

/// <summary>
/// Draws what a town lets off when it is glad: rockets that rise from it and burst into sparks. Each people has two colours and a figure of its own, from
/// a ball and a ring to flowers with ever more petals.
/// </summary>
public sealed class FireworksPainter(RenderAssets assets)
{
    /// <summary>After this the sky is dark again.</summary>
    public const float Seconds = 5;

    /// <summary>In radii of the planet, above the town.</summary>
    private const float HighestRocket = 1.35f;

    private const int Rockets = 12, RocketsOfGreatFeast = 28;
    private const int Sparks = 40;
    private const float Climb = 0.7f;
    private const float Burning = 1.3f;

    /// <summary>Pieces of the light behind a rocket.</summary>
    private const int Wake = 5;

    /// <summary>The same for a spark.</summary>
    private const int Trail = 4;

    /// <summary>How far the petals of a flower reach inwards.</summary>
    private const float Notch = 0.6f;

    /// <summary>From the first colour of a people to the second.</summary>
    private const int SecondColour = 2;

    /// <summary>Spreads sparks around the middle without a pattern.</summary>
    private const float GoldenTurn = 2.4f;

    private static readonly Vector3[] Colours =
    [
        Light.FromColour(0xFFD060), Light.FromColour(0xFF6FA8), Light.FromColour(0x6FE9FF), Light.FromColour(0x8DFFC6), Light.FromColour(0xC79BFF),
    ];

    private readonly Material _glow = assets.Material("Particles/Glow");

    /// <param name="frame">The picture.</param>
    /// <param name="planet">Its middle. The town is on top of it.</param>
    /// <param name="radius">Of the planet.</param>
    /// <param name="people">Whose town it is.</param>
    /// <param name="seconds">Since the first one.</param>
    /// <param name="isGreat">The town has more to celebrate than a gift.</param>
    public void Draw(Frame frame, Vector3 planet, float radius, CivilizationTypeEnum people, float seconds, bool isGreat)
    {
        if (seconds is < 0 or >= Seconds || !frame.View.Sees(planet, radius * 4)) return;
        var (town, size) = (planet + new Vector3(0, radius * 1.1f, 0), radius * HighestRocket);
        var rockets = isGreat ? RocketsOfGreatFeast : Rockets;
        for (var i = 0; i < rockets; i++)
        {
            var own = SeededRandom.Own(i + 300);
            var since = seconds - (i + own) * (Seconds - Climb - Burning) / rockets;
            if (since < 0) continue;
            var aside = frame.View.Right * ((SeededRandom.Own(i + 330) - 0.5f) * 1.9f);
            var top = town + (aside + Vector3.UnitY * (0.40f + 0.45f * SeededRandom.Own(i + 390))) * size;
            if (since < Climb) DrawRocket(frame, town, top, since / Climb, size);
            else DrawSparks(frame, top, size, (since - Climb) / Burning, i, people);
        }
    }

    private void DrawRocket(Frame frame, Vector3 from, Vector3 to, float way, float size)
    {
        for (var i = 0; i < Wake; i++)
        {
            var at = Ease.QuadOut.At(Math.Max(0, way - i * 0.03f));
            frame.Add(_glow, Mesh.Quad, Instance.Sprite(Vector3.Lerp(from, to, at), size * 0.022f, Colours[0], 1.6f * (1 - i / (float)Wake)));
        }
    }

    /// <summary>They fly apart, slow down, sink a little and go out, each with a trail.</summary>
    private void DrawSparks(Frame frame, Vector3 middle, float size, float age, int rocket, CivilizationTypeEnum people)
    {
        if (age >= 1) return;
        var (view, colour) = (frame.View, Colours[((int)people + rocket % 2 * SecondColour) % Colours.Length]);
        var wide = size * (0.30f + 0.14f * SeededRandom.Own(rocket + 360));
        var light = 2.6f * (1 - age) * (1 - age);
        for (var i = 0; i < Sparks; i++)
        {
            var (sin, cos) = MathF.SinCos(i * GoldenTurn + rocket);
            var way = (view.Right * cos + view.Up * sin) * (wide * ReachOf(i, people));
            for (var piece = 0; piece < Trail; piece++)
            {
                var then = Math.Max(0, age - piece * 0.035f);
                var place = middle + way * Ease.CubicOut.At(then) - Vector3.UnitY * (0.16f * size * then * then);
                frame.Add(_glow, Mesh.Quad, Instance.Sprite(place, size * 0.018f * (1 - piece / (float)Trail), colour, light * (1 - piece / (float)Trail)));
            }
        }

        if (age < 0.15f) frame.Add(_glow, Mesh.Quad, Instance.Sprite(middle, size * 0.11f, colour, 2.2f * (1 - age / 0.15f)));
    }

    /// <summary>How far a spark flies.</summary>
    private static float ReachOf(int spark, CivilizationTypeEnum people) => people switch
    {
        // As many in the middle as at the edge: they fill a ball, of which one sees the front.
        <= CivilizationTypeEnum.SulfuricThermobionts => MathF.Sqrt((spark + 0.5f) / Sparks),
        CivilizationTypeEnum.SodiumHalobionts => 1,
        _ => 1 - Notch * MathF.Abs(MathF.Sin(spark * GoldenTurn * (int)people / 2)),
    };
}
