namespace Quenvell.Game;

/// <summary>Draws the fireworks of a town. Each people has two colours and its own shape: a ball, a ring, or a flower with more or fewer petals.</summary>
public sealed class FireworksPainter(RenderAssets assets)
{
    /// <summary>Duration of the fireworks.</summary>
    public const float Seconds = 5;

    /// <summary>Height above the town, in radii of the planet.</summary>
    private const float HighestRocket = 1.35f;

    private const int Rockets = 12, RocketsOfGreatFeast = 28;
    private const int Sparks = 40;
    private const float Climb = 0.7f;
    private const float Burning = 1.3f;

    /// <summary>Number of pieces in the trail of a rocket.</summary>
    private const int Wake = 5;

    /// <summary>Number of pieces in the trail of a spark.</summary>
    private const int Trail = 4;

    /// <summary>How deep the notches between petals are, relative to the flower's radius.</summary>
    private const float Notch = 0.6f;

    /// <summary>Distance between the two colours of a people in the list of colours.</summary>
    private const int SecondColour = 2;

    private static readonly Vector3[] Colours =
    [
        Light.FromColour(0xFFD060), Light.FromColour(0xFF6FA8), Light.FromColour(0x6FE9FF), Light.FromColour(0x8DFFC6), Light.FromColour(0xC79BFF),
    ];

    private readonly Material _glow = assets.Material("Particles/Glow");

    /// <param name="planet">Centre of the planet. The town is on top of it.</param>
    /// <param name="people">Determines the colours and the shape of the fireworks.</param>
    /// <param name="seconds">Seconds since the fireworks began.</param>
    /// <param name="isGreat">Whether there are more rockets than usual.</param>
    public void Draw(Frame frame, Vector3 planet, float radius, CivilizationTypeEnum people, float seconds, bool isGreat)
    {
        if (seconds is < 0 or >= Seconds || !frame.View.Sees(planet, radius * 4)) return;
        var town = planet + new Vector3(0, radius * 1.1f, 0);
        var size = radius * HighestRocket;
        var rockets = isGreat ? RocketsOfGreatFeast : Rockets;
        for (var i = 0; i < rockets; i++)
        {
            var own = SeededRandom.PartOf(i + 300);
            var since = seconds - (i + own) * (Seconds - Climb - Burning) / rockets;
            if (since < 0) continue;
            var aside = frame.View.Right * ((SeededRandom.PartOf(i + 330) - 0.5f) * 1.9f);
            var top = town + (aside + Vector3.UnitY * (0.40f + 0.45f * SeededRandom.PartOf(i + 390))) * size;
            if (since < Climb) DrawRocket(frame, town, top, since / Climb, size);
            else DrawSparks(frame, top, size, (since - Climb) / Burning, i, people);
        }
    }

    private void DrawRocket(Frame frame, Vector3 from, Vector3 to, float way, float size)
    {
        for (var i = 0; i < Wake; i++)
        {
            var at = Ease.QuadOut.At(Math.Max(0, way - i * 0.03f));
            frame.Add(_glow, Instance.Sprite(Vector3.Lerp(from, to, at), size * 0.022f, Colours[0], 1.6f * (1 - i / (float)Wake)));
        }
    }

    /// <summary>Sparks fly apart, slow down, sink a little and go out.</summary>
    private void DrawSparks(Frame frame, Vector3 middle, float size, float age, int rocket, CivilizationTypeEnum people)
    {
        if (age >= 1) return;
        var view = frame.View;
        var colour = Colours[((int)people + rocket % 2 * SecondColour) % Colours.Length];
        var wide = size * (0.30f + 0.14f * SeededRandom.PartOf(rocket + 360));
        var light = 2.6f * (1 - age) * (1 - age);
        for (var i = 0; i < Sparks; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Bearing.GoldenAngle + rocket);
            var way = (view.Right * cos + view.Up * sin) * (wide * ReachOf(i, people));
            for (var piece = 0; piece < Trail; piece++)
            {
                var then = Math.Max(0, age - piece * 0.035f);
                var place = middle + way * Ease.CubicOut.At(then) - Vector3.UnitY * (0.16f * size * then * then);
                frame.Add(_glow, Instance.Sprite(place, size * 0.018f * (1 - piece / (float)Trail), colour, light * (1 - piece / (float)Trail)));
            }
        }

        if (age < 0.15f) frame.Add(_glow, Instance.Sprite(middle, size * 0.11f, colour, 2.2f * (1 - age / 0.15f)));
    }

    /// <summary>Returns how far a spark flies, from 0 to 1.</summary>
    private static float ReachOf(int spark, CivilizationTypeEnum people) => people switch
    {
        // Sparks at all distances fill the whole circle, so that it looks like a ball.
        <= CivilizationTypeEnum.SulfuricThermobionts => MathF.Sqrt((spark + 0.5f) / Sparks),
        CivilizationTypeEnum.SodiumHalobionts => 1,
        _ => 1 - Notch * MathF.Abs(MathF.Sin(spark * Bearing.GoldenAngle * (int)people / 2)),
    };
}
