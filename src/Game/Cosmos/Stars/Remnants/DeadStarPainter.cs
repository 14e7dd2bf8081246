namespace Quenvell.Game;

/// <summary>Draws what an exploded star has left: its core in a cloud of dust, then the remnant that the player has chosen, or only embers.</summary>
public sealed class DeadStarPainter(
    StarPainter stars, StarCorePainter cores, SupernovaRemnantPainter remnants, DustCloudPainter dust, EmbersPainter embers, RemnantBirth births)
{
    /// <summary>Angle by which the cloud winds up around a core that falls together.</summary>
    private const float Winding = 5;

    /// <param name="radius">Radius that the star had.</param>
    public void Draw(Frame frame, StarData star, float radius)
    {
        var (place, coreRadius) = (star.StarPosition, radius * StarCorePainter.Size);
        switch (star.CurrentStarState)
        {
            case StarStateEnum.Explosion or StarStateEnum.StarCore:
                dust.Draw(frame, place, DustCloudPainter.AroundStar);
                cores.Draw(frame, star.StarType, place, coreRadius);
                break;
            case StarStateEnum.SupernovaRemnant when star.SupernovaRemnantType == StructureTypeEnum.None:
                dust.Draw(frame, place, DustCloudPainter.AroundStar);
                embers.Draw(frame, place, stars.LightOf(star.StarType, place));
                break;
            case StarStateEnum.SupernovaRemnant or StarStateEnum.SupernovaRemnantComplete:
                DrawRemnant(frame, star, coreRadius, births.StageOf(star));
                break;
        }
    }

    /// <summary>The core falls together and winds up the cloud around it. Then the remnant lights up and the rest of the cloud fades.</summary>
    private void DrawRemnant(Frame frame, StarData star, float coreRadius, StarBirth birth)
    {
        var (place, cloud) = (star.StarPosition, 1 - 3 * birth.Light);
        if (cloud > 0) dust.Draw(frame, place, DustCloudPainter.AroundStar * (1 - 0.7f * birth.Squeezed), cloud, Winding * birth.Squeezed);
        if (birth.Squeezed < 1) cores.Draw(frame, star.StarType, place, coreRadius * (1 - 0.9f * birth.Squeezed), 1 + 2 * birth.Squeezed);
        if (birth.Light > 0) remnants.Draw(frame, star, birth);
    }
}
