namespace Corvamere.Engine;

/// <summary>Lets an entity be seen as a solid, as large as its <see cref="Transform"/> says.</summary>
public readonly record struct Shown(Material Material, Mesh Mesh);

/// <summary>Draws every entity that is <see cref="Shown"/>, between its last two places.</summary>
public sealed class WorldView : DrawnComponent
{
    private Query _shown = null!;

    public void Init(World world) => _shown = world.Query<Shown, Transform, PreviousTransform>();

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

    private static Matrix4x4 PoseOf(in Transform place) =>
        Matrix4x4.CreateScale(place.Scale) * Matrix4x4.CreateFromQuaternion(place.Rotation) * Matrix4x4.CreateTranslation(place.Position);
}
