namespace Corvamere.Engine;

/// <summary>How something in the world is drawn.</summary>
public enum ShownAs : byte
{
    Solid,

    /// <summary>A picture that faces the camera.</summary>
    Sprite,

    /// <summary>Lies on the ground.</summary>
    Mark,
}

/// <summary>Lets an entity be seen, as large as its <see cref="Transform"/> says. What consists of several things has parts.</summary>
public readonly record struct Shown(Material Material, Mesh Mesh, ShownAs As, Vector3 Colour, float Strength = 1)
{
    public static Shown Solid(Material material, Mesh mesh) => new(material, mesh, ShownAs.Solid, Vector3.One, 0);

    public static Shown Sprite(Material material, Vector3 colour, float glow = 1) => new(material, Mesh.Quad, ShownAs.Sprite, colour, glow);

    public static Shown Mark(Material material, Vector3 colour, float strength = 1) => new(material, Mesh.Quad, ShownAs.Mark, colour, strength);

    internal Instance At(in Transform place) => As switch
    {
        ShownAs.Sprite => Instance.Sprite(place.Position, place.Scale, Colour, Strength),
        ShownAs.Mark => Instance.Mark(place.Position, place.Scale, Colour, Strength),
        _ => Instance.Model(
            Matrix4x4.CreateScale(place.Scale) * Matrix4x4.CreateFromQuaternion(place.Rotation) * Matrix4x4.CreateTranslation(place.Position),
            new Vector4(Colour, Strength)),
    };
}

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
                if (frame.View.Sees(place.Position, place.Scale)) frame.Add(looks[i].Material, looks[i].Mesh, looks[i].At(place));
            }
        }
    }
}
