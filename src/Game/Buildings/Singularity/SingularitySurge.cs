namespace Quenvell.Game;

/// <summary>
/// The effect of a load that falls into the singularity: light, a flare, waves over the ground and sparks. Also draws the slow waves that call a player with a
/// full storage.
/// </summary>
public sealed class SingularitySurge(RenderAssets assets, WavePainter waves)
{
    /// <summary>The flare must match the sound of unloading.</summary>
    private const float SecondsToFlare = 0.6f;

    private const float FlareSeconds = 1.1f;
    private const float SparkSeconds = 1.3f;
    private const float WaveSeconds = 0.95f;
    private const float WaveRadius = 75;
    private const float Gravity = 62;
    private const float SecondsBetweenCalls = 2.4f;
    private const float SecondsOfCall = 1.9f;
    private const float CallRadius = 62;

    /// <summary>Number of particles that causes the largest flare.</summary>
    private const float FullLoad = 120;

    private static readonly Vector3 WaveColour = new(0.22f, 0.75f, 1.5f);
    private static readonly Vector3[] Colours = [Light.FromColour(0xFFE08A) * 2.4f, Light.FromColour(0xFF4FB0) * 2.2f, Light.FromColour(0x46E6FF) * 2.2f];

    private readonly Material _glow = assets.Material("Particles/Glow");
    private double _start = double.NegativeInfinity;
    private float _size;

    public void Begin(double time, double load)
    {
        _start = time;
        _size = 0.55f + 0.45f * MathF.Sqrt(Math.Min(1, (float)load / FullLoad));
    }

    /// <summary>Returns the additional brightness of the singularity, from 0 to 1 for the flare of a large load.</summary>
    public float GlowAt(double time)
    {
        var age = (float)Math.Min(time - _start, 10);
        if (age < SecondsToFlare) return age <= 0 ? 0 : _size * 0.35f * age / SecondsToFlare;
        var left = Math.Max(0, 1 - (age - SecondsToFlare) / FlareSeconds);
        return _size * left * left;
    }

    /// <summary>Returns the additional brightness while the singularity calls. It is highest when a wave starts.</summary>
    public static float CallAt(double time)
    {
        var left = 1 - (float)(time % SecondsBetweenCalls) / SecondsBetweenCalls;
        return 0.6f * left * left;
    }

    public void DrawCall(Frame frame, Vector3 place, float scale, float strength)
    {
        var part = (float)(frame.Time % SecondsBetweenCalls) / SecondsOfCall;
        waves.Draw(frame, place + new Vector3(0, 0.3f, 0), CallRadius * scale, WaveColour, 0.9f * strength, part);
    }

    public void Draw(Frame frame, Vector3 place, float scale)
    {
        var age = (float)Math.Min(frame.Time - _start, 10) - SecondsToFlare;
        if (age is < 0 or > SparkSeconds + WaveSeconds) return;
        DrawWave(frame, place, scale, age / WaveSeconds, 1.5f);
        DrawWave(frame, place, scale * 0.7f, (age - 0.16f) / WaveSeconds, 0.8f);
        var sparks = (int)(90 * _size);
        for (var i = 0; i < sparks; i++)
        {
            var own = SeededRandom.PartOf(i);
            var life = SparkSeconds * (0.6f + 0.4f * own);
            if (age >= life) continue;
            var left = 1 - age / life;
            var turn = MathF.Tau * SeededRandom.PartOf(i + 500);
            var wide = 5 + 27 * SeededRandom.PartOf(i + 1000);
            var way = new Vector3(MathF.Cos(turn) * wide, (26 + 22 * own) * _size, MathF.Sin(turn) * wide) * age - new Vector3(0, Gravity / 2 * age * age, 0);
            var spark = place + new Vector3(0, 3, 0) + way * scale;
            frame.Add(_glow, Instance.Sprite(spark, (0.35f + 0.75f * own) * scale, Colours[i % Colours.Length], 1.6f * left));
        }
    }

    private void DrawWave(Frame frame, Vector3 place, float scale, float time, float strength) =>
        waves.Draw(frame, place + new Vector3(0, 0.3f, 0), WaveRadius * _size * scale, WaveColour, strength * _size, time);
}
