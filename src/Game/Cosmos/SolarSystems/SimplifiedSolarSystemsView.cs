namespace Quenvell.Game;

/// <summary>Shows the solar systems of a sector from far above, each in the state of its star.</summary>
public sealed class SimplifiedSolarSystemsView : DrawnComponent
{
    private const float CoreRadius = 40;
    private const float DustRadius = 260;

    /// <summary>Radius of the remaining dust around a remnant. The dust ends inside the first orbit, so that the planets stay visible.</summary>
    private const float RemnantDustRadius = 165;

    /// <summary>Size at which new stars and the clouds of explosions begin, as a share of the final one.</summary>
    private const float FirstSize = 0.35f;

    private const float SecondsToSpread = 3;

    /// <summary>Seconds between the payment of a site and the first light of its star.</summary>
    private const float SecondsToIgnite = 3.2f;

    private GalaxySectorController _sector = null!;
    private SolarSystemController _systems = null!;
    private StarMediator _stars = null!;
    private StarPainter _starPainter = null!;
    private StarCorePainter _cores = null!;
    private DustCloudPainter _dust = null!;
    private TimeProvider _clock = null!;
    private SignalBus _signalBus = null!;
    private SolarSystemSitePainter _sites = null!;
    private Newcomer _exploded = null!;
    private Newcomer _ignited = null!;

    public void Init(
        GalaxySectorController sector, SolarSystemController systems, StarMediator stars, StarPainter starPainter, StarCorePainter cores,
        DustCloudPainter dust, SolarSystemSitePainter sites, GameTime time, TimeProvider clock, SignalBus signalBus)
    {
        (_sector, _systems, _stars, _clock, _signalBus) = (sector, systems, stars, clock, signalBus);
        (_starPainter, _cores, _dust, _sites, _exploded, _ignited) = (starPainter, cores, dust, sites, new Newcomer(time), new Newcomer(time));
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
    }

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState == StarStateEnum.StarCore) _exploded.Begin(signal.GUID);
        else if (signal.StarState == StarStateEnum.Build) _ignited.Begin(signal.GUID);
    }

    private void DrawStar(Frame frame, StarData star)
    {
        switch (star.CurrentStarState)
        {
            case StarStateEnum.SupernovaRemnantComplete:
                return;
            case StarStateEnum.SupernovaRemnant when star.SupernovaRemnantType != StructureTypeEnum.None:
                _dust.Draw(frame, star.StarPosition, RemnantDustRadius, 0.45f);
                return;
            case StarStateEnum.SupernovaRemnant or StarStateEnum.StarCore:
                _dust.Draw(frame, star.StarPosition, DustRadius * float.Lerp(FirstSize, 1, _exploded.PartOf(star.StarUID, SecondsToSpread)), 0.9f);
                if (star.CurrentStarState == StarStateEnum.StarCore) _cores.Draw(frame, star.StarType, star.StarPosition, CoreRadius);
                return;
            default:
                var grown = star.CurrentStarState == StarStateEnum.Build ? star.GetStateProgress(_clock.GetUtcNow()) : 1;
                var birth = new StarBirth(star.CurrentStarState == StarStateEnum.Build ? _ignited.PartOf(star.StarUID, SecondsToIgnite) : 1);
                if (birth.Squeezed < 1) _sites.Draw(frame, star.StarType, star.StarPosition, full: 1, 1 - 0.75f * birth.Squeezed);
                if (birth.Light <= 0) return;
                if (grown < 1) _dust.Draw(frame, star.StarPosition, DustRadius * (1 - 0.5f * grown) * birth.Light, 0.8f * (1 - grown) * birth.Light);
                _starPainter.Draw(frame, star.StarType, star.StarPosition, RadiusOf(star.StarType) * float.Lerp(FirstSize, 1, grown) * birth.Size, birth.Flare);
                return;
        }
    }

    private static float RadiusOf(StructureTypeEnum star) => star switch
    {
        StructureTypeEnum.StarPopulationIII => 96,
        StructureTypeEnum.StarPopulationIIBlueStraggler => 90,
        _ => 84,
    };
}
