/*
 * Keeps a fixed set of particles that drift around their homes and fly to the player when caught.
 * Scatter must run first: it places the clusters, then the homes within them. Tick then moves each
 * particle, and _lives and _particles share one index, so both must be written together.
 */
namespace Quenvell.Screens;

/// <summary>Particles that drift in clusters of one leading colour, and fly to whoever collects them.</summary>
internal sealed class ParticleSwarm
{
    private const int Count = 3800;
    private const float Span = 430;
    private const float SecondsToCollect = 0.35f;
    private const int TicksBetweenCollects = 9;

    private static readonly ParticleTypeEnum[] Quarks = [ParticleTypeEnum.QuarkRed, ParticleTypeEnum.QuarkGreen, ParticleTypeEnum.QuarkBlue];

    /// <summary>
    /// The fixed seed repeats the same world on each run; an added or reordered draw changes all
    /// that follows.
    /// </summary>
    private readonly Random _random = new(7);
    private readonly DrawnParticle[] _particles = new DrawnParticle[Count];
    private readonly (Vector3 Home, float Phase, float CollectedFor)[] _lives = new (Vector3, float, float)[Count];
    private readonly List<(Vector3 Centre, float Radius, ParticleTypeEnum Lead)> _clusters = [];
    private int _ticks;

    public ReadOnlySpan<DrawnParticle> Particles => _particles;

    public void Scatter(Vector3 player, Vector3 portal)
    {
        // The limit on tries ends the loop even when 210 centres with 19 between them do not fit.
        for (var i = 0; i < 20000 && _clusters.Count < 210; i++)
        {
            var centre = Somewhere();
            if (_clusters.TrueForAll(cluster => Vector3.Distance(cluster.Centre, centre) > 19)) _clusters.Add((centre, 9 + _random.NextSingle() * 12, Quarks[_random.Next(3)]));
        }

        for (var i = 0; i < Count; i++)
        {
            Vector3 home;
            ParticleTypeEnum lead;
            // Tries again until the spot is clear of portal, player and earlier homes. The scan
            // over homes comes last, as it costs the most.
            do
            {
                (home, lead) = Spot();
            }
            while (Vector3.Distance(home, portal) < 23.5f || Vector3.Distance(home, player) < 7 || IsTaken(home, i));
            _lives[i] = (home, _random.NextSingle() * 9, 0);
            _particles[i] = Make(i, home, lead);
        }
    }

    public void Tick(Vector3 player, float reach)
    {
        _ticks++;
        var mayCollect = _ticks % TicksBetweenCollects == 0;
        for (var i = 0; i < Count; i++)
        {
            ref var life = ref _lives[i];
            var wave = _ticks / 60f;
            var drift = new Vector3(MathF.Sin(wave * 0.5f + life.Phase * 3), 0, MathF.Cos(wave * 0.43f + life.Phase * 2)) * 1.4f;
            // Shows the copy of the home nearest to the player: with home 10 and player 400,
            // Around adds one span and gives 440.
            var place = new Vector3(Around(life.Home.X, player.X), 0, Around(life.Home.Z, player.Z)) + drift;
            var lift = 0f;
            if (life.CollectedFor > 0 || (mayCollect && Vector3.Distance(place, player) < reach * 0.8f))
            {
                // One particle at most sets off per ninth tick, and one already in flight earlier
                // in the array uses up that turn as well.
                mayCollect = false;
                life.CollectedFor += GameTime.TickSeconds;
                // Squaring makes the start slow: after half the time the particle has covered a
                // quarter of the way.
                var part = MathF.Pow(Math.Min(1, life.CollectedFor / SecondsToCollect), 2);
                place = Vector3.Lerp(place, player, part);
                lift = 5 * part;
                if (part >= 1)
                {
                    Renew(i);
                    // Skips the write below, which would put the old place back over the renewed
                    // one.
                    continue;
                }
            }

            var before = _particles[i].Now;
            // A jump over 30 comes from wrapping round the world, so Before moves along and the
            // particle is not drawn streaking across.
            _particles[i] = _particles[i] with { Before = Vector3.Distance(before, place) > 30 ? place : before, Now = place, Lift = lift };
        }
    }

    /// <summary>The world repeats itself, so that nobody flies out of it.</summary>
    private static float Around(float place, float centre) => place + MathF.Round((centre - place) / Span) * Span;

    /// <summary>A collected particle comes back at the far side of the world, where nobody looks.</summary>
    private void Renew(int i)
    {
        var home = _lives[i].Home + new Vector3(Span / 2, 0, Span / 2);
        _lives[i] = (home, _lives[i].Phase, 0);
        _particles[i] = _particles[i] with { Before = home, Now = home, Lift = 0 };
    }

    private (Vector3 Home, ParticleTypeEnum Lead) Spot()
    {
        var (centre, radius, lead) = _clusters[_random.Next(_clusters.Count)];
        // The square root spreads particles evenly over the disc; without it they would crowd at
        // the centre.
        var (turn, far) = (_random.NextSingle() * MathF.Tau, MathF.Sqrt(_random.NextSingle()) * radius);
        return (centre + new Vector3(MathF.Cos(turn), 0, MathF.Sin(turn)) * far, lead);
    }

    private DrawnParticle Make(int id, Vector3 home, ParticleTypeEnum lead)
    {
        var chance = _random.NextSingle();
        var size = 0.85f + 0.6f * MathF.Pow(_random.NextSingle(), 2);
        // Gives 9.5% nucleons, 4.5% photons and 86% quarks. The size, from 0.85 to 1.45, applies
        // to quarks alone.
        if (chance > 0.905f) return new DrawnParticle(id, ParticleTypeEnum.Nucleon, home, home);
        if (chance > 0.86f) return new DrawnParticle(id, ParticleTypeEnum.Photon, home, home);
        return new DrawnParticle(id, _random.NextSingle() < 0.74f ? lead : Quarks[_random.Next(3)], home, home, size);
    }

    /// <summary>
    /// Checks only the homes set so far, since later entries still hold the zero vector. The limit
    /// is squared, so homes keep about 2.6 apart.
    /// </summary>
    private bool IsTaken(Vector3 home, int count)
    {
        for (var i = 0; i < count; i++)
        {
            if (Vector3.DistanceSquared(_lives[i].Home, home) < 7) return true;
        }

        return false;
    }

    private Vector3 Somewhere() => new(_random.NextSingle() * Span, 0, _random.NextSingle() * Span);
}
