namespace Quenvell.Game;

/// <summary>Draws the remnant of a star in its solar system.</summary>
public sealed class SupernovaRemnantPainter(StarMediator stars, StarPainter painter, BlackHolePainter holes, DwarfNebulaPainter nebulae)
{
    /// <summary>Size of the gas around a white dwarf. The gas ends inside the first orbit, so that the planets stay visible.</summary>
    private const float NebulaRadius = 108;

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

        if (star.SupernovaRemnantType == StructureTypeEnum.WhiteDwarf)
            nebulae.Draw(frame, star.StarPosition, NebulaRadius * (1 - MathF.Pow(1 - birth.Light, 3)), 0.5f * birth.Flare);
        painter.Draw(frame, star.SupernovaRemnantType, star.StarPosition, remnant.Radius * birth.Size, birth.Flare);
    }
}
