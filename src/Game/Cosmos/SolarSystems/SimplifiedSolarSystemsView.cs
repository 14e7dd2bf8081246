namespace Quenvell.Game;

/// <summary>Shows the solar systems of a sector from far above, each in the state of its star.</summary>
public sealed class SimplifiedSolarSystemsView : DrawnComponent
{
    private const float CoreRadius = 46;
    private const float DustRadius = 260;

    /// <summary>Radius of the remaining dust around a remnant. The dust ends inside the first orbit, so that the planets stay visible.</summary>
    private const float RemnantDustRadius = 165;

    /// <summary>Radius of the gas around a white dwarf, which ends at the same distance.</summary>
    private const float NebulaRadius = 125;

    /// <summary>Size at which new stars begin, as a share of the final one.</summary>
    private const float FirstSize = 0.35f;

    /// <summary>Seconds between the payment of a site and the first light of its star.</summary>
    private const float SecondsToIgnite = 3.2f;

    /// <summary>Additional brightness of a star that has just begun its life, and the seconds in which it fades.</summary>
    private const float FirstFlash = 4, SecondsOfFlash = 4;

    private GalaxySectorController _sector = null!;
    private SolarSystemController _systems = null!;
    private StarMediator _stars = null!;
    private StarPainter _starPainter = null!;
    private StarCorePainter _cores = null!;
    private StarExplosionPainter _explosions = null!;
    private DustCloudPainter _dust = null!;
    private DwarfNebulaPainter _nebulae = null!;
    private TimeProvider _clock = null!;
    private SignalBus _signalBus = null!;
    private SolarSystemSitePainter _sites = null!;
    private Newcomer _exploded = null!;
    private Newcomer _ignited = null!;
    private Newcomer _born = null!;

    public void Init(
        GalaxySectorController sector, SolarSystemController systems, StarMediator stars, StarPainter starPainter, StarCorePainter cores,
        StarExplosionPainter explosions, DustCloudPainter dust, DwarfNebulaPainter nebulae, SolarSystemSitePainter sites, GameTime time, TimeProvider clock,
        SignalBus signalBus)
    {
        (_sector, _systems, _stars, _clock, _signalBus) = (sector, systems, stars, clock, signalBus);
        (_starPainter, _cores, _explosions, _dust, _nebulae, _sites) = (starPainter, cores, explosions, dust, nebulae, sites);
        (_exploded, _ignited, _born) = (new Newcomer(time), new Newcomer(time), new Newcomer(time));
    }

    public override void Draw(Frame frame)
    {
        if (_sector.SeenSector is null) return;
        foreach (var system in _systems.GetDataFromSave())
        {
            if (frame.View.Sees(system.Position, DustRadius) && _stars.GetDataFromSave(system.UID) is { } star) DrawStar(frame, star);
        }
    }

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, Object.Lifetime);
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimer, Object.Lifetime);
    }

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.StarBuild) _born.Begin(signal.GUID);
    }

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState == StarStateEnum.Explosion) _exploded.Begin(signal.GUID);
        else if (signal.StarState == StarStateEnum.Build) _ignited.Begin(signal.GUID);
    }

    private void DrawStar(Frame frame, StarData star)
    {
        switch (star.CurrentStarState)
        {
            case StarStateEnum.SupernovaRemnant or StarStateEnum.SupernovaRemnantComplete when star.SupernovaRemnantType == StructureTypeEnum.WhiteDwarf:
                _nebulae.Draw(frame, star.StarPosition, NebulaRadius);
                return;
            case StarStateEnum.SupernovaRemnantComplete:
                return;
            case StarStateEnum.Explosion or StarStateEnum.StarCore when _exploded.SecondsOf(star.StarUID) is < StarExplosionPainter.End and var seconds:
                _explosions.Draw(frame, star.StarType, star.StarPosition, RadiusOf(star.StarType), seconds, DustRadius);
                return;
            case StarStateEnum.SupernovaRemnant when star.SupernovaRemnantType != StructureTypeEnum.None:
                _dust.Draw(frame, star.StarPosition, RemnantDustRadius, 0.45f);
                return;
            case StarStateEnum.SupernovaRemnant or StarStateEnum.StarCore:
                _dust.Draw(frame, star.StarPosition, DustRadius, 0.9f);
                if (star.CurrentStarState == StarStateEnum.StarCore) _cores.Draw(frame, star.StarType, star.StarPosition, CoreRadius);
                return;
            default:
                DrawBurning(frame, star);
                return;
        }
    }

    /// <summary>The matter of a paid site falls together and lights up. Then the star grows within its dust until it has its full size.</summary>
    private void DrawBurning(Frame frame, StarData star)
    {
        var isGrowing = star.CurrentStarState == StarStateEnum.Build;
        var grown = isGrowing ? star.GetStateProgress(_clock.GetUtcNow()) : 1;
        var birth = new StarBirth(isGrowing ? _ignited.PartOf(star.StarUID, SecondsToIgnite) : 1);
        if (birth.Squeezed < 1) _sites.Draw(frame, star.StarType, star.StarPosition, full: 1, 1 - 0.75f * birth.Squeezed);
        if (birth.Light <= 0) return;
        if (grown < 1) _dust.Draw(frame, star.StarPosition, DustRadius * (1 - 0.5f * grown) * birth.Light, 0.8f * (1 - grown) * birth.Light);
        var flash = FirstFlash * (1 - _born.PartOf(star.StarUID, SecondsOfFlash));
        var radius = RadiusOf(star.StarType) * float.Lerp(FirstSize, 1, grown) * birth.Size;
        _starPainter.Draw(frame, star.StarType, star.StarPosition, radius, birth.Flare + flash);
    }

    private static float RadiusOf(StructureTypeEnum star) => star switch
    {
        StructureTypeEnum.StarPopulationIII => 96,
        StructureTypeEnum.StarPopulationIIBlueStraggler => 90,
        _ => 84,
    };
}
