namespace Quenvell.Game;

/// <summary>Shows every particle of the world where it is between two ticks.</summary>
public sealed class ParticlesView : DrawnComponent
{
    private const float Hover = 0.35f;
    private const float SecondsToAppear = 0.9f;
    private const float FadingAtBorder = 6;
    private const int IdsEach = ParticleMotes.Count + 1;

    private DrawnParticle[] _drawn = new DrawnParticle[4096];
    private int _count;
    private double _emptyAt;
    private float _grown;
    private Transform? _singularity;
    private float _border;
    private World _world = null!;
    private Query _particles = null!;
    private RecordsComponentData _records = null!;
    private ParticleLooks _looks = null!;
    private ParticlePainter _painter = null!;
    private PlayableAreaMediator _area = null!;

    public void Init(World world, RecordsComponentData records, ParticleLooks looks, ParticlePainter painter, PlayableAreaMediator area)
    {
        _particles = world.Query<ParticleLookComponentData, Transform, PreviousTransform>();
        (_world, _records, _looks, _painter, _area) = (world, records, looks, painter, area);
    }

    public override void Draw(Frame frame)
    {
        _count = 0;
        if (_particles.Count == 0) _emptyAt = frame.Time;
        _grown = Ease.BackOut.At(Math.Clamp((float)(frame.Time - _emptyAt) / SecondsToAppear, 0, 1));
        _singularity = _world.Singleton<InitialSingularityComponentData>() is { Exists: true } found ? _world.Get<Transform>(found.Entity) : null;
        _border = _records.CurrentLayerType == LayerTypeEnum.Space ? float.PositiveInfinity : _area.GetVisibleBorder();
        foreach (var archetype in _particles)
        {
            AddParticles(archetype, frame.Time);
            if (archetype.Has<ParticleDriftComponentData>()) AddMotes(archetype, frame);
        }

        _painter.Draw(frame, _drawn.AsSpan(0, _count));
    }

    private void AddParticles(Archetype archetype, double time)
    {
        var entities = archetype.Entities;
        var kinds = archetype.Span<ParticleLookComponentData>();
        var before = archetype.Span<PreviousTransform>();
        var now = archetype.Span<Transform>();
        var isFlying = archetype.Has<CollectAnimationComponentData>();
        var drifts = archetype.Has<ParticleDriftComponentData>() ? archetype.Span<ParticleDriftComponentData>() : [];
        for (var i = 0; i < now.Length; i++)
        {
            var lift = Hover * (float)Math.Sin(time * 2 + entities[i].Id);
            var kind = drifts.IsEmpty ? kinds[i].ParticleType : Blend(kinds[i].ParticleType, entities[i].Id, drifts[i].Start);
            var scale = now[i].Scale * _grown * (isFlying ? 1 : Left(now[i].Position));
            Add(new DrawnParticle(entities[i].Id * IdsEach, kind, before[i].Value.Position, now[i].Position, scale, lift));
        }
    }

    /// <summary>Motes around the particles in the picture. When one is collected, they close in on it.</summary>
    private void AddMotes(Archetype archetype, Frame frame)
    {
        if (!_looks.Motes.TryGetValue(_records.CurrentLayerType, out var colours)) return;
        var flights = archetype.Has<CollectAnimationComponentData>() ? archetype.Span<CollectAnimationComponentData>() : [];
        var entities = archetype.Entities;
        var drifts = archetype.Span<ParticleDriftComponentData>();
        var before = archetype.Span<PreviousTransform>();
        var now = archetype.Span<Transform>();
        for (var i = 0; i < now.Length; i++)
        {
            if (!frame.View.Sees(now[i].Position, ParticleMotes.Farthest)) continue;
            var way = flights.IsEmpty ? 0 : flights[i].WayAt(frame.Time);
            for (var mote = 1; mote < IdsEach; mote++)
            {
                var id = entities[i].Id * IdsEach + mote;
                var spread = ParticleMotes.SpreadAt(id, way);
                var aside = ParticleMotes.PlaceOf(id, frame.Time) * spread;
                var kind = ParticleMotes.ColourOf(id, drifts[i].Start, colours);
                var scale = ParticleMotes.SizeOf(id) * MathF.Sqrt(spread) * _grown * Left(now[i].Position + aside);
                Add(new DrawnParticle(id, kind, before[i].Value.Position + aside, now[i].Position + aside, scale));
            }
        }
    }

    /// <summary>All quarks are worth the same, so each may wear the colour of the field that it belongs to.</summary>
    private ParticleTypeEnum Blend(ParticleTypeEnum kind, int id, Vector2 start) =>
        _looks.Kinds[kind].HasGluons && _looks.Motes.TryGetValue(_records.CurrentLayerType, out var colours)
            ? ParticleMotes.ColourOf(id, start, colours)
            : kind;

    /// <summary>What the player can't get at is not to be seen: what is in the singularity, or behind the border.</summary>
    private float Left(Vector3 place)
    {
        var inside = Math.Clamp((_border - Vector3.Distance(place, PlayableAreaMediator.VisibleMiddle)) / FadingAtBorder, 0, 1);
        return _singularity is { } middle ? inside * SingularityPainter.Swallow(place, middle.Position, middle.Scale) : inside;
    }

    private void Add(in DrawnParticle particle)
    {
        if (particle.Scale <= 0) return;
        if (_count == _drawn.Length) Array.Resize(ref _drawn, _count * 2);
        _drawn[_count++] = particle;
    }
}
