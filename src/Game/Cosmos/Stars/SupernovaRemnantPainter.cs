namespace Quenvell.Game;

/// <summary>Draws what has become of a star, from nearby.</summary>
public sealed class SupernovaRemnantPainter(StarMediator stars, StarPainter painter, BlackHolePainter holes)
{
    public void Draw(Frame frame, StarData star) => Draw(frame, star, new StarBirth(1));

    /// <param name="frame">The picture.</param>
    /// <param name="star">What it was.</param>
    /// <param name="birth">Of the remnant.</param>
    internal void Draw(Frame frame, StarData star, StarBirth birth)
    {
        if (!stars.GetSupernovaRemnantConfigurations().TryGetValue(star.SupernovaRemnantType, out var remnant)) return;
        if (star.SupernovaRemnantType == StructureTypeEnum.BlackHole)
            holes.Draw(frame, star.StarPosition, remnant.Radius / BlackHolePainter.Radius, sky: SpaceScenery.NearBrightness);
        else painter.Draw(frame, star.SupernovaRemnantType, star.StarPosition, remnant.Radius * birth.Size, birth.Flare);
    }
}
