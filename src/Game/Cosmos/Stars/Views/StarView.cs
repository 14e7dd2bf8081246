namespace Quenvell.Game;

/// <summary>Shows the star of the current solar system in its current state.</summary>
public sealed class StarView : DrawnComponent
{
    /// <summary>Radius of the dust around an exploded star.</summary>
    private const float DustRadius = 340;

    /// <summary>Size at which a new star begins, relative to the final one.</summary>
    private const float Seed = 0.3f;

    /// <summary>How far a star can grow before it ignites, from 0 to 1. The rest happens at once.</summary>
    private const float Ripe = 0.8f;

    private const float SecondsToIgnite = 4;

    /// <summary>Additional brightness of a star that ignites.</summary>
    private const float FirstFlash = 2;

    private const float LightReach = 260;

    /// <summary>Angle by which the cloud winds up around a core that falls together.</summary>
    private const float Winding = 5;

    /// <summary>Place of the light source relative to the star. It is above the plane, so that things are lit from above.</summary>
    private static readonly Vector3 Lamp = new(0, 30, 0);

    private SolarSystemController _systems = null!;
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
    private SignalBus _signalBus = null!;
    private Newcomer _ignited = null!;

    /// <summary>How far the last star that was seen growing had grown.</summary>
    private float _grown = Ripe;

    public void Init(
        SolarSystemController systems, StarMediator stars, StarExplosion explosion, StarPainter painter, StarExplosionPainter explosions, StarCorePainter cores,
        SupernovaRemnantPainter remnants, DustCloudPainter dust, EmbersPainter embers, RemnantBirth birth, TimeProvider clock, GameTime time,
        SignalBus signalBus)
    {
        (_systems, _stars, _explosion, _birth, _clock, _signalBus) = (systems, stars, explosion, birth, clock, signalBus);
        _ignited = new Newcomer(time);
        (_painter, _explosions, _cores, _remnants, _dust, _embers) = (painter, explosions, cores, remnants, dust, embers);
    }

    public override void Draw(Frame frame)
    {
        if (_systems.ShownStar is { } star) Draw(frame, star);
    }

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimer, Object.Lifetime);
    }

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.StarBuild) _ignited.Begin(signal.GUID);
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
                _grown = Ripe * star.GetStateProgress(_clock.GetUtcNow());
                DrawGrowing(frame, star, radius, spread: 0);
                break;
            case StarStateEnum.Life when _ignited.SecondsOf(star.StarUID) is < SecondsToIgnite and var since:
                DrawGrowing(frame, star, radius, since / SecondsToIgnite);
                break;
            case StarStateEnum.Life:
                _painter.Draw(frame, star.StarType, place, radius);
                break;
            case StarStateEnum.Explosion or StarStateEnum.StarCore:
                _dust.Draw(frame, place, DustRadius);
                _cores.Draw(frame, star.StarType, place, radius * StarCorePainter.Size);
                break;
            case StarStateEnum.SupernovaRemnant when star.SupernovaRemnantType == StructureTypeEnum.None:
                _dust.Draw(frame, place, DustRadius);
                _embers.Draw(frame, place, _painter.LightOf(star.StarType, place));
                break;
            case StarStateEnum.SupernovaRemnant or StarStateEnum.SupernovaRemnantComplete:
                DrawRemnant(frame, star, radius * StarCorePainter.Size, _birth.StageOf(star));
                break;
        }
    }

    /// <summary>A new star grows within its cloud. When it ignites, it gets its full size and blows the rest of the cloud away.</summary>
    /// <param name="spread">How far the cloud has been blown away, from 0 to 1.</param>
    private void DrawGrowing(Frame frame, StarData star, float radius, float spread)
    {
        var left = 1 - spread;
        var size = float.Lerp(float.Lerp(Seed, 1, _grown), 1, Ease.BackOut.At(Math.Min(1, 2 * spread)));
        _dust.Draw(frame, star.StarPosition, DustRadius * (1 - 0.5f * _grown) * (2 - left * left), (1 - _grown) * left * left);
        _painter.Draw(frame, star.StarType, star.StarPosition, radius * size, spread > 0 ? FirstFlash * left * left * left : 0);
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
