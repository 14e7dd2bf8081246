/*
 * Draws a slowly turning spiral of particles that drift inwards. No particle keeps any motion
 * state: At computes each one from its index and the time, and Draw only remembers when the swarm
 * stopped being wanted.
 */
namespace Quenvell.Main;

/// <summary>Quarks that wind their way into the singularity behind the title.</summary>
internal sealed class TitleSwarm(ParticlePainter painter)
{
    private const int Count = 420;
    private const float Innermost = 14;
    private const float Outermost = 150;
    private const float SecondsToFall = 46;
    private const float SecondsToGo = 0.8f;

    private static readonly ParticleTypeEnum[] Quarks = [ParticleTypeEnum.QuarkRed, ParticleTypeEnum.QuarkGreen, ParticleTypeEnum.QuarkBlue];

    private readonly DrawnParticle[] _particles = new DrawnParticle[Count];
    /// <summary>
    /// Infinity means that the swarm is wanted: the elapsed time is then negative infinity, which
    /// clamps to 0 and gives full size.
    /// </summary>
    private double _wentAt = double.PositiveInfinity;

    /// <summary>They shrink away as soon as they are no longer wanted.</summary>
    public void Draw(Frame frame, bool isWanted)
    {
        // The minimum keeps the first unwanted moment, so later frames don't restart the
        // shrinking. After 0.4 of the 0.8 seconds the size is 0.5.
        _wentAt = isWanted ? double.PositiveInfinity : Math.Min(_wentAt, frame.Time);
        var size = 1 - Math.Clamp((float)(frame.Time - _wentAt) / SecondsToGo, 0, 1);
        if (size <= 0) return;
        // The remainder is taken before the cast, since a large time would lose its fractions as a
        // float.
        for (var i = 0; i < Count; i++) _particles[i] = At(i, (float)(frame.Time % 3600), size);
        painter.Draw(frame, _particles);
    }

    /// <summary>Three arms, one of each colour, with a few strays.</summary>
    private static DrawnParticle At(int i, float time, float size)
    {
        // The offsets 1000, 2000 and 3000 below exceed Count, so no two particles or properties
        // share a seed.
        var (own, arm) = (SeededRandom.Own(i), i % 3);
        var way = (own + time / SecondsToFall) % 1;
        // The root makes particles rush in at first and linger near the middle: a quarter of the
        // way gives radius 82, already half the distance.
        var radius = float.Lerp(Outermost, Innermost, MathF.Sqrt(way));
        // The logarithm bends the arms into a spiral, and the last term scatters particles around
        // their arm.
        var turn = arm * MathF.Tau / 3 + 3.2f * MathF.Log(radius) + time * 0.05f + 0.85f * (SeededRandom.Own(i + 1000) - 0.5f);
        var place = new Vector3(MathF.Cos(turn), 0, MathF.Sin(turn)) * radius;
        var kind = SeededRandom.Own(i + 2000) switch
        {
            < 0.05f => ParticleTypeEnum.Nucleon,
            < 0.08f => ParticleTypeEnum.Photon,
            < 0.2f => Quarks[i / 3 % 3],
            _ => Quarks[arm],
        };
        // Particles grow during the first eighth of their way, about 6 seconds, so they don't pop
        // up at the rim.
        var scale = (0.55f + 0.5f * SeededRandom.Own(i + 3000)) * Math.Clamp(way * 8, 0, 1) * SingularityPainter.Swallow(place, Vector3.Zero, 1) * size;
        return new DrawnParticle(i, kind, place, place, scale);
    }
}
