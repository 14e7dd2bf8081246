namespace Quenvell.Game;

/// <summary>
/// Draws a region that opens later in the story: clouds of cold gas on two arms, through which a faint light moves outwards. The light gets brighter as the
/// player comes closer.
/// </summary>
public sealed class SleepingRegionPainter(RenderAssets assets)
{
    public const float Radius = 430;

    private const int Clouds = 84;

    /// <summary>Angle from one cloud to the next. Just over half a turn puts them on two arms.</summary>
    private const float TurnToNext = MathF.PI + 0.055f;

    /// <summary>Size of the repeating pattern in the gas, in world units.</summary>
    private const float Grain = 1300;

    private const float TurnsPerSecond = 0.004f;
    private const float SecondsToBreathe = 9;

    /// <summary>Distance at which the region begins to react to the player.</summary>
    private const float Notice = 1500;

    private static readonly Vector3 Inner = Light.FromColour(0x6AC0FF), Outer = Light.FromColour(0x6A3CF0);

    private static readonly Vector3[] Spiral = Wind();

    private readonly Material _gas = assets.Material("StarburstRegions/SleepingGas");
    private readonly Material _star = assets.Material("Stars/FarStar");

    public void Draw(Frame frame, Vector3 place)
    {
        if (!frame.View.Sees(place, Radius)) return;
        var time = frame.Clock;
        var middle = frame.View.FindMiddle() ?? place;
        var stirred = Math.Clamp(1 - Vector3.Distance(middle, place) / Notice, 0, 1);
        var (sin, cos) = MathF.SinCos(time * TurnsPerSecond * MathF.Tau);
        for (var i = 0; i < Clouds; i++)
        {
            var far = i / (float)Clouds;
            var own = SeededRandom.PartOf(i + 40);
            var at = Spiral[i];
            var there = place + new Vector3(at.X * cos - at.Z * sin, (own - 0.5f) * 60, at.X * sin + at.Z * cos);
            var breath = 0.5f + 0.5f * MathF.Cos(MathF.Tau * (time / SecondsToBreathe - far));
            var light = (0.22f + (0.20f + 0.5f * stirred) * breath * breath) * (1 - 0.75f * far * far);
            var colour = Vector3.Lerp(Inner, Outer, Math.Min(1, 1.5f * far));
            var size = 60 + 75 * far + 40 * own;
            var look = new Vector4(Vector3.Dot(there, frame.View.Right), Vector3.Dot(there, frame.View.Up), size, 0) / Grain;
            frame.Add(_gas, Instance.Sprite(there, size, colour, light, 0, look));
            if (i % 3 == 0) frame.Add(_star, Instance.Sprite(there, 3 + 6 * own * own, colour, 0.3f + 0.9f * breath * light, own * 40));
        }
    }

    private static Vector3[] Wind()
    {
        const float step = Radius * MathF.Tau / Clouds;
        return NebulaSpawner.Spawn(Clouds, step / TurnToNext, step);
    }
}
