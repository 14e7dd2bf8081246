namespace Quenvell.Game;

/// <summary>Draws the remnant of a star in its solar system.</summary>
public sealed class SupernovaRemnantPainter(StarMediator stars, StarPainter painter, BlackHolePainter holes, RenderAssets assets)
{
    /// <summary>Size of the gas around a white dwarf. The gas ends inside the first orbit, so that the planets stay visible.</summary>
    private const float NebulaRadius = 108;

    private const float NebulaGlow = 0.6f;

    private static readonly Vector3 Hydrogen = new(1, 0.12f, 0.2f);

    private readonly Material _nebula = assets.Material("Stars/DwarfNebula");

    public void Draw(Frame frame, StarData star) => Draw(frame, star, new StarBirth(1));

    /// <param name="birth">The animation in which the remnant appears.</param>
    internal void Draw(Frame frame, StarData star, StarBirth birth)
    {
        if (!stars.GetSupernovaRemnantConfigurations().TryGetValue(star.SupernovaRemnantType, out var remnant)) return;
        if (star.SupernovaRemnantType == StructureTypeEnum.BlackHole)
        {
            holes.Draw(frame, star.StarPosition, birth.Size * remnant.Radius / BlackHolePainter.Radius, birth.Flare, SpaceScenery.NearBrightness);
            return;
        }

        if (star.SupernovaRemnantType == StructureTypeEnum.WhiteDwarf) DrawNebula(frame, star.StarPosition, birth);
        painter.Draw(frame, star.SupernovaRemnantType, star.StarPosition, remnant.Radius * birth.Size, birth.Flare);
    }

    private void DrawNebula(Frame frame, Vector3 place, StarBirth birth)
    {
        var look = new Vector4(painter.CoronaOf(StructureTypeEnum.WhiteDwarf, place), StarTraits.Find(place, StarTrait.Lean));
        var spread = 1 - MathF.Pow(1 - birth.Light, 3);
        frame.Add(_nebula, Mesh.Quad, Instance.Sprite(place, NebulaRadius * spread, Hydrogen, NebulaGlow * (1 + 0.5f * birth.Flare), 0, look));
    }
}
