/*
 * Draws what a star has become, from the configuration that StarMediator returns for its remnant
 * type.
 */
namespace Quenvell.Game;

/// <summary>Draws the remnant of a star in its solar system.</summary>
public sealed class SupernovaRemnantPainter(StarMediator stars, StarPainter painter, BlackHolePainter holes)
{
    public void Draw(Frame frame, StarData star)
    {
        // A remnant type without a configuration draws nothing.
        if (!stars.GetSupernovaRemnantConfigurations().TryGetValue(star.SupernovaRemnantType, out var remnant)) return;
        // The black hole takes a scale, so a radius of twice BlackHolePainter.Radius gives 2.
        if (star.SupernovaRemnantType == StructureTypeEnum.BlackHole)
            holes.Draw(frame, star.StarPosition, remnant.Radius / BlackHolePainter.Radius, sky: SpaceScenery.NearBrightness);
        else painter.Draw(frame, star.SupernovaRemnantType, star.StarPosition, remnant.Radius);
    }
}
