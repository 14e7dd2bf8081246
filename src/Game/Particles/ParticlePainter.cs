namespace Quenvell.Game;

/// <summary>Draws particles with their shadows, their light on the ground and the gluons between them.</summary>
public sealed class ParticlePainter
{
    private const float LowestFloat = 1.5f;
    private const float FloatRange = 3.2f;

    private readonly Style[] _styles;
    private readonly Material _shadow;
    private readonly Material _pool;
    private readonly GluonPainter _gluons;
    private Vector3[] _places = [];

    public ParticlePainter(RenderAssets assets, Configurations configurations)
    {
        (_shadow, _pool) = (assets.Material("Particles/Shadow"), assets.Material("Particles/Pool"));
        _gluons = new GluonPainter(assets.Material("Particles/Gluon"));
        _styles = new Style[Enum.GetValues<ParticleTypeEnum>().Max(kind => (int)kind) + 1];
        foreach (var (kind, look) in configurations.Read<ParticleLooks>(ParticleLooks.Key).Kinds)
        {
            _styles[(int)kind] = new Style(look, assets.Material(look.Material), Light.FromColour(look.Colour));
        }
    }

    /// <summary>Where a particle is seen, which is above the place it has on the ground.</summary>
    public static Vector3 Float(in DrawnParticle particle, float part) =>
        Vector3.Lerp(particle.Before, particle.Now, part) + new Vector3(0, LowestFloat + SeededRandom.Own(particle.Id) * FloatRange + particle.Lift, 0);

    public void Draw(Frame frame, ReadOnlySpan<DrawnParticle> particles)
    {
        if (_places.Length < particles.Length) _places = new Vector3[particles.Length * 2];
        var shadows = frame.Instances(_shadow, Mesh.Quad);
        var pools = frame.Instances(_pool, Mesh.Quad);
        for (var i = 0; i < particles.Length; i++)
        {
            ref readonly var particle = ref particles[i];
            var place = _places[i] = Float(particle, frame.Part);
            if (_styles[(int)particle.Kind] is not { } style) continue;
            var radius = style.Look.Radius * particle.Scale;
            if (!frame.View.Sees(place, radius * 4)) continue;
            var ground = place with { Y = 0.1f };
            shadows.Add(Instance.Mark(ground, radius * 2.1f, default, 0.42f));
            pools.Add(Instance.Mark(ground, radius * 4.2f, style.Colour, 0.16f));
            var nucleus = new Vector4(style.Look.Nucleus, 0, 0, 0);
            frame.Add(style.Material, Mesh.Quad, Instance.Sprite(place, radius, style.Colour, style.Look.Glow, SeededRandom.Own(particle.Id) * 9, nucleus));
        }

        _gluons.Draw(frame, particles, _places, this);
    }

    internal bool HasGluons(ParticleTypeEnum kind) => _styles[(int)kind] is { Look.HasGluons: true };

    public Vector3 ColourOf(ParticleTypeEnum kind) => _styles[(int)kind]?.Colour ?? default;

    private sealed record Style(ParticleLook Look, Material Material, Vector3 Colour);
}
