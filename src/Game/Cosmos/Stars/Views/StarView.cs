/*
 * Draws the shown star from its data alone and keeps no state between frames. Draw lights the
 * surroundings first, then lets CurrentStarState choose the painters: the living star, the blast,
 * the core in its dust, dust alone, or a remnant. The order of the cases matters, since blast and
 * core share their two states and differ only in the time that has passed.
 */
namespace Quenvell.Game;

/// <summary>Shows the star of the current solar system in its current state, and lets it shine on everything around.</summary>
public sealed class StarView : DrawnComponent
{
    private const float LightReach = 260;

    /// <summary>Place of the light source relative to the star. It is above the plane, so that things are lit from above.</summary>
    private static readonly Vector3 Lamp = new(0, 30, 0);

    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly StarExplosion _explosion = null!;
    [Service] private readonly StarPainter _painter = null!;
    [Service] private readonly StarExplosionPainter _explosions = null!;
    [Service] private readonly StarCorePainter _cores = null!;
    [Service] private readonly DustCloudPainter _dust = null!;
    [Service] private readonly SupernovaRemnantPainter _remnants = null!;

    public override void Draw(Frame frame)
    {
        if (_space.ShownStar is not { } star) return;
        var place = star.StarPosition;
        var radius = _stars.GetStarConfigurations()[star.StarType].Radius;
        // Once a remnant type is set, the light is that of the remnant, while the radius above
        // still comes from StarType.
        var shining = star.SupernovaRemnantType == StructureTypeEnum.None ? star.StarType : star.SupernovaRemnantType;
        frame.LightSolids(place + Lamp, LightReach, _painter.LightOf(shining) * 0.5f);
        switch (star.CurrentStarState)
        {
            case StarStateEnum.Build or StarStateEnum.Life:
                _painter.Draw(frame, star.StarType, place, radius);
                break;
            // The blast plays in either state until End seconds have passed, so a change to
            // StarCore doesn't cut it short.
            case StarStateEnum.Explosion or StarStateEnum.StarCore when _explosion.SecondsSince(star) is < StarExplosionPainter.End and var seconds:
                _explosions.Draw(frame, star.StarType, place, radius, seconds, DustCloudPainter.AroundStar);
                break;
            // Matches the same states once the time test above fails, so it has to stay below that
            // case.
            case StarStateEnum.Explosion or StarStateEnum.StarCore:
                _dust.Draw(frame, place, DustCloudPainter.AroundStar);
                _cores.Draw(frame, place, radius * StarCorePainter.Size);
                break;
            case StarStateEnum.SupernovaRemnant when star.SupernovaRemnantType == StructureTypeEnum.None:
                _dust.Draw(frame, place, DustCloudPainter.AroundStar);
                break;
            // Takes remnants that have a type, and also any state not named above.
            default:
                _remnants.Draw(frame, star);
                break;
        }
    }
}
