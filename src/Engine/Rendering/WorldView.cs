namespace Corvamere.Engine;

/// <summary>Draws an entity as a solid, at the size of its <see cref="Transform"/>.</summary>
public readonly record struct Shown(Material Material, Mesh Mesh);

/// <summary>Draws all entities that are <see cref="Shown"/>, between their last two positions.</summary>
public sealed class WorldView : DrawnComponent
{
    [Service] private readonly World _world = null!;

    private Query _shown = null!;

    public override void Draw(Frame frame)
    {
        foreach (var archetype in _shown)
        {
            var looks = archetype.Span<Shown>();
            var before = archetype.Span<PreviousTransform>();
            var now = archetype.Span<Transform>();
            for (var i = 0; i < looks.Length; i++)
            {
                var place = Transform.Mix(before[i].Value, now[i], frame.Part);
                if (frame.View.Sees(place.Position, place.Scale)) frame.Add(looks[i].Material, looks[i].Mesh, Instance.Model(PoseOf(place)));
            }
        }
    }

    protected override void Created() => _shown = _world.Query<Shown, Transform, PreviousTransform>();

    private static Matrix4x4 PoseOf(in Transform place) =>
        Matrix4x4.CreateScale(place.Scale) * Matrix4x4.CreateFromQuaternion(place.Rotation) * Matrix4x4.CreateTranslation(place.Position);
}
