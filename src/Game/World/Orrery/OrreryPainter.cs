namespace Quenvell.Game;

/// <summary>Draws a model of the universe: rings of light around the singularity, and small planets and stars that move along them.</summary>
public sealed class OrreryPainter(RenderAssets assets, PlanetPainter planets, StarPainter stars)
{
    /// <summary>Height of the rings above the ground.</summary>
    internal const float Height = 2.5f;

    private const int Pieces = 192;
    private const float PilotsReach = 17;
    private const float SecondsToFade = 0.2f;

    private static readonly Vector3 Inner = Light.FromColour(0xFFE2B8), Outer = Light.FromColour(0x7FA8FF);
    private static readonly Mesh Circle = MakeCircle();

    /// <summary>Kind, ring, start angle and size of each planet and star. Two rings have none, because the first quarks are there.</summary>
    private static readonly (StructureTypeEnum Kind, int String, float Turn, float Size)[] Toys =
    [
        (StructureTypeEnum.PlanetRocky1, 0, 2.1f, 2.4f),
        (StructureTypeEnum.PlanetWater1, 1, 4.4f, 4.2f),
        (StructureTypeEnum.PlanetRocky5, 2, 0.6f, 3.2f),
        (StructureTypeEnum.PlanetIce1, 2, 3.7f, 4.2f),
        (StructureTypeEnum.PlanetGas1, 3, 2.4f, 6.4f),
        (StructureTypeEnum.PlanetWater2, 3, 5.3f, 3.6f),
        (StructureTypeEnum.StarPopulationI, 6, 5.0f, 4.4f),
        (StructureTypeEnum.PlanetRocky4, 6, 1.7f, 3.4f),
        (StructureTypeEnum.PlanetWater4, 6, 0.2f, 4.6f),
        (StructureTypeEnum.StarPopulationIIBlueStraggler, 6, 3.2f, 4.2f),
        (StructureTypeEnum.PlanetGas2, 7, 2.6f, 6.0f),
        (StructureTypeEnum.PlanetRocky2, 7, 4.7f, 3.8f),
        (StructureTypeEnum.StarPopulationIII, 8, 1.6f, 4.8f),
    ];

    private readonly Material _string = assets.Material("Orrery/String");
    private readonly Material _shadow = assets.Material("Particles/Shadow");
    private readonly Material _pool = assets.Material("Particles/Pool");

    /// <param name="strings">All rings, the inner ones first.</param>
    /// <param name="pilot">Position of the pilot. Planets and stars move out of the way.</param>
    /// <param name="ended">Seconds since a wave from the middle began to remove the model. Negative before that.</param>
    public void Draw(Frame frame, OrreryString[] strings, Vector3 pilot, float ended)
    {
        foreach (var ring in strings)
        {
            var left = LeftOf(ring, ended);
            if (left <= 0) continue;
            var colour = Vector3.Lerp(Inner, Outer, Math.Min(1, ring.Number / 5f));
            frame.Add(_string, Circle, new Instance(
                new Vector4(0, Height, 0, ring.Radius), new Vector4(colour, 0.6f * left * (4 - 3 * left)), new Vector4(ring.Slope, ring.Pearls, ring.Notches),
                ring.SoundAt(frame.Time)));
        }

        foreach (var (kind, number, turn, size) in Toys) DrawToy(frame, kind, strings[number], turn, size, pilot, ended);
    }

    private static float LeftOf(OrreryString ring, float ended) =>
        1 - Math.Clamp((float)(ended - Emergence.SecondsTo(ring.Radius)) / SecondsToFade, 0, 1);

    private void DrawToy(Frame frame, StructureTypeEnum kind, OrreryString ring, float turn, float size, Vector3 pilot, float ended)
    {
        var angle = turn + (float)(frame.Time / (3 * ring.Radius) % 1 * Math.Tau);
        var way = new Vector2(MathF.Cos(angle), MathF.Sin(angle));
        var ground = new Vector3(way.X * ring.Radius, 0.1f, way.Y * ring.Radius);
        if (!frame.View.Sees(ground, size * 6)) return;
        var radius = size * LeftOf(ring, ended);
        if (radius <= 0) return;

        // Planets and stars near the pilot move aside and shine brighter.
        var away = (ground - pilot).Flat();
        var near = MathF.Exp(-away.LengthSquared() / (PilotsReach * PilotsReach));
        ground += away.Direction(otherwise: Vector3.UnitX) * PilotsReach * near;
        var place = ground with { Y = ring.HeightAt(way) + 0.6f * MathF.Sin(frame.Clock * 0.9f + turn) };
        frame.Add(_shadow, Instance.Mark(ground, radius * 1.9f, default, 0.5f));
        if (kind is StructureTypeEnum.StarPopulationI or StructureTypeEnum.StarPopulationIIBlueStraggler or StructureTypeEnum.StarPopulationIII)
        {
            frame.Add(_pool, Instance.Mark(ground, radius * 5.5f, stars.CoronaOf(kind, default), 0.16f));
            stars.Draw(frame, kind, place, radius, 0.25f * near, home: default(Vector3));
        }
        else
        {
            var lamp = place * -0.6f + frame.View.Up * 60 - frame.View.Forward * 40;
            planets.Draw(frame, new DrawnPlanet(kind, place, radius), lamp, Vector3.One * (1.2f + 0.5f * near));
        }
    }

    /// <summary>The mesh has two vertices for each angle. Their Z says on which side of the ring they are.</summary>
    private static Mesh MakeCircle() => Mesh.Sheet(Pieces, 1, static (around, side) =>
    {
        var (sin, cos) = MathF.SinCos(around * MathF.Tau);
        return new MeshVertex(new Vector3(cos, sin, side * 2 - 1), Vector3.UnitY, new Vector2(around, 0));
    });
}
