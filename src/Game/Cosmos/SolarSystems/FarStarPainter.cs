namespace Quenvell.Game;

/// <summary>Draws stars as they are seen from far above, each in its state.</summary>
public sealed class FarStarPainter(
    StarPainter stars, StarCorePainter cores, StarExplosionPainter explosions, DustCloudPainter dust, DwarfNebulaPainter nebulae,
    SolarSystemSitePainter sites)
{
    /// <summary>Radius of the dust around a star, which is the largest part of it.</summary>
    public const float DustRadius = 260;

    private const float CoreRadius = 46;

    /// <summary>Radius of the remaining dust around a remnant. The dust ends inside the first orbit, so that the planets stay visible.</summary>
    private const float RemnantDustRadius = 165;

    /// <summary>Radius of the gas around a white dwarf, which ends at the same distance.</summary>
    private const float NebulaRadius = 125;

    /// <summary>Size at which new stars begin, as a share of the final one.</summary>
    private const float FirstSize = 0.35f;

    public void Draw(Frame frame, StarData star, in FarStarLook look)
    {
        switch (star.CurrentStarState)
        {
            case StarStateEnum.SupernovaRemnant or StarStateEnum.SupernovaRemnantComplete when star.SupernovaRemnantType == StructureTypeEnum.WhiteDwarf:
                nebulae.Draw(frame, star.StarPosition, NebulaRadius);
                return;
            case StarStateEnum.SupernovaRemnantComplete:
                return;
            case StarStateEnum.Explosion or StarStateEnum.StarCore when look.Exploded is < StarExplosionPainter.End and var seconds:
                explosions.Draw(frame, star.StarType, star.StarPosition, RadiusOf(star.StarType), seconds, DustRadius);
                return;
            case StarStateEnum.SupernovaRemnant when star.SupernovaRemnantType != StructureTypeEnum.None:
                dust.Draw(frame, star.StarPosition, RemnantDustRadius, 0.45f);
                return;
            case StarStateEnum.SupernovaRemnant or StarStateEnum.StarCore:
                dust.Draw(frame, star.StarPosition, DustRadius, 0.9f);
                if (star.CurrentStarState == StarStateEnum.StarCore) cores.Draw(frame, star.StarType, star.StarPosition, CoreRadius);
                return;
            default:
                DrawBurning(frame, star, look);
                return;
        }
    }

    /// <summary>The matter of a paid site falls together and lights up. Then the star grows within its dust until it has its full size.</summary>
    private void DrawBurning(Frame frame, StarData star, in FarStarLook look)
    {
        var birth = new StarBirth(look.Ignited);
        if (birth.Squeezed < 1) sites.Draw(frame, star.StarType, star.StarPosition, full: 1, 1 - 0.75f * birth.Squeezed);
        if (birth.Light <= 0) return;
        var grown = look.Grown;
        if (grown < 1) dust.Draw(frame, star.StarPosition, DustRadius * (1 - 0.5f * grown) * birth.Light, 0.8f * (1 - grown) * birth.Light);
        var radius = RadiusOf(star.StarType) * float.Lerp(FirstSize, 1, grown) * birth.Size;
        stars.Draw(frame, star.StarType, star.StarPosition, radius, birth.Flare + look.Flash);
    }

    private static float RadiusOf(StructureTypeEnum star) => star switch
    {
        StructureTypeEnum.StarPopulationIII => 96,
        StructureTypeEnum.StarPopulationIIBlueStraggler => 90,
        _ => 84,
    };
}

/// <summary>What the player sees of the latest changes of a star.</summary>
/// <param name="Exploded">Seconds since its explosion began. Null if another star has exploded since.</param>
/// <param name="Ignited">How far the matter of its site has fallen together and lit up, from 0 to 1.</param>
/// <param name="Grown">How far it has grown to its full size, from 0 to 1.</param>
/// <param name="Flash">Additional brightness when its life begins.</param>
public readonly record struct FarStarLook(float? Exploded, float Ignited, float Grown, float Flash);
