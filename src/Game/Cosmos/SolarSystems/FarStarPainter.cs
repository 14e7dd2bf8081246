namespace Quenvell.Game;

/// <summary>Draws stars as they are seen from far above, each in its state.</summary>
public sealed class FarStarPainter(StarPainter stars, StarCorePainter cores, DustCloudPainter dust)
{
    /// <summary>Radius of the dust around a star, which is the largest part of it.</summary>
    public const float DustRadius = 260;

    private const float CoreRadius = 46;

    /// <summary>Radius of the remaining dust around a remnant. The dust ends inside the first orbit, so that the planets stay visible.</summary>
    private const float RemnantDustRadius = 165;

    public void Draw(Frame frame, StarData star)
    {
        var place = star.StarPosition;
        switch (star.CurrentStarState)
        {
            case StarStateEnum.SupernovaRemnantComplete:
                break;
            case StarStateEnum.SupernovaRemnant when star.SupernovaRemnantType != StructureTypeEnum.None:
                dust.Draw(frame, place, RemnantDustRadius, 0.45f);
                break;
            case StarStateEnum.SupernovaRemnant or StarStateEnum.StarCore:
                dust.Draw(frame, place, DustRadius, 0.9f);
                if (star.CurrentStarState == StarStateEnum.StarCore) cores.Draw(frame, place, CoreRadius);
                break;
            default:
                stars.Draw(frame, star.StarType, place, RadiusOf(star.StarType));
                break;
        }
    }

    private static float RadiusOf(StructureTypeEnum star) => star switch
    {
        StructureTypeEnum.StarPopulationIII => 96,
        StructureTypeEnum.StarPopulationIIBlueStraggler => 90,
        _ => 84,
    };
}
