namespace Quenvell.Game;

/// <summary>Shows the star of the current solar system in its current state.</summary>
public sealed class StarView : DrawnComponent
{
    /// <summary>Radius of the dust around an exploded star.</summary>
    private const float DustRadius = 340;

    /// <summary>Radius of the core, relative to that of the star.</summary>
    private const float CoreSize = 0.42f;

    /// <summary>Size at which a new star begins, relative to the final one.</summary>
    private const float Seed = 0.3f;

    private const float LightReach = 260;

    /// <summary>Angle by which the cloud winds up around a core that falls together.</summary>
    private const float Winding = 5;

    /// <summary>Place of the light source relative to the star. It is above the plane, so that things are lit from above.</summary>
    private static readonly Vector3 Lamp = new(0, 30, 0);

    private SolarSystemController _system = null!;
    private StarMediator _stars = null!;
    private StarExplosion _explosion = null!;
    private StarPainter _painter = null!;
    private StarExplosionPainter _explosions = null!;
    private StarCorePainter _cores = null!;
    private SupernovaRemnantPainter _remnants = null!;
    private DustCloudPainter _dust = null!;
    private EmbersPainter _embers = null!;
    private RemnantBirth _birth = null!;
    private TimeProvider _clock = null!;

    public void Init(
        SolarSystemController system, StarMediator stars, StarExplosion explosion, StarPainter painter, StarExplosionPainter explosions, StarCorePainter cores,
        SupernovaRemnantPainter remnants, DustCloudPainter dust, EmbersPainter embers, RemnantBirth birth, TimeProvider clock)
    {
        (_system, _stars, _explosion, _birth, _clock) = (system, stars, explosion, birth, clock);
        (_painter, _explosions, _cores, _remnants, _dust, _embers) = (painter, explosions, cores, remnants, dust, embers);
    }

    public override void Draw(Frame frame)
    {
        if (_system.ShownStar is { } star) Draw(frame, star);
    }

    private void Draw(Frame frame, StarData star)
    {
        var place = star.StarPosition;
        var radius = _stars.GetStarConfigurations()[star.StarType].Radius;
        var shining = star.SupernovaRemnantType == StructureTypeEnum.None ? star.StarType : star.SupernovaRemnantType;
        frame.LightSolids(place + Lamp, LightReach, _painter.LightOf(shining, place) * 0.5f);
        switch (star.CurrentStarState)
        {
            case StarStateEnum.Explosion or StarStateEnum.StarCore when _explosion.SecondsSince(star) is < StarExplosionPainter.End and var seconds:
                _explosions.Draw(frame, star.StarType, place, radius, seconds, DustRadius);
                break;
            case StarStateEnum.Build:
                var grown = star.GetStateProgress(_clock.GetUtcNow());
                _dust.Draw(frame, place, DustRadius * (1 - 0.5f * grown), 1 - grown);
                _painter.Draw(frame, star.StarType, place, radius * float.Lerp(Seed, 1, grown));
                break;
            case StarStateEnum.Life:
                _painter.Draw(frame, star.StarType, place, radius);
                break;
            case StarStateEnum.Explosion or StarStateEnum.StarCore:
                _dust.Draw(frame, place, DustRadius);
                _cores.Draw(frame, star.StarType, place, radius * CoreSize);
                break;
            case StarStateEnum.SupernovaRemnant when star.SupernovaRemnantType == StructureTypeEnum.None:
                _dust.Draw(frame, place, DustRadius);
                _embers.Draw(frame, place, _painter.LightOf(star.StarType, place));
                break;
            case StarStateEnum.SupernovaRemnant or StarStateEnum.SupernovaRemnantComplete:
                DrawRemnant(frame, star, radius * CoreSize, _birth.StageOf(star));
                break;
        }
    }

    /// <summary>The core falls together and winds up the cloud around it. Then the remnant lights up and the rest of the cloud fades.</summary>
    private void DrawRemnant(Frame frame, StarData star, float coreRadius, StarBirth birth)
    {
        var cloud = 1 - 3 * birth.Light;
        if (cloud > 0) _dust.Draw(frame, star.StarPosition, DustRadius * (1 - 0.7f * birth.Squeezed), cloud, Winding * birth.Squeezed);
        if (birth.Squeezed < 1)
            _cores.Draw(frame, star.StarType, star.StarPosition, coreRadius * (1 - 0.9f * birth.Squeezed), 1 + 2 * birth.Squeezed);
        if (birth.Light > 0) _remnants.Draw(frame, star, birth);
    }
}
