namespace Quenvell.Game;

/// <summary>Shows the solar systems of a sector small, each by what its star has become, and the sites of further ones.</summary>
public sealed class SimplifiedSolarSystemsView : DrawnComponent
{
    private const float CoreRadius = 40;
    private const float DustRadius = 260;

    /// <summary>Of what is left of the cloud around a remnant: less than its first orbit, so that its planets are seen.</summary>
    private const float RemnantDustRadius = 165;

    /// <summary>A new star begins so large, in a cloud that it uses up.</summary>
    private const float FirstSize = 0.35f;

    /// <summary>The cloud of an explosion needs so long.</summary>
    private const float SecondsToSpread = 3;

    /// <summary>Per second.</summary>
    private const float FillingSpeed = 2;

    private const float OpeningSpeed = 1.2f;

    /// <summary>How much of each site is paid and how far it has opened, as one sees it.</summary>
    private readonly Dictionary<string, (float Paid, float Open)> _shown = [];
    private GalaxySectorController _sector = null!;
    private SolarSystemController _systems = null!;
    private StructureManager _structures = null!;
    private StarMediator _stars = null!;
    private StarSites _starSites = null!;
    private SolarSystemSitePainter _sites = null!;
    private StarPainter _starPainter = null!;
    private StarCorePainter _cores = null!;
    private DustCloudPainter _dust = null!;
    private GameTime _time = null!;
    private TimeProvider _clock = null!;
    private SignalBus _signalBus = null!;
    private Newcomer _exploded = null!;

    public void Init(
        GalaxySectorController sector, SolarSystemController systems, StructureManager structures, StarMediator stars, StarSites starSites,
        SolarSystemSitePainter sites, StarPainter starPainter, StarCorePainter cores, DustCloudPainter dust, GameTime time, TimeProvider clock,
        SignalBus signalBus)
    {
        (_sector, _systems, _structures, _stars, _starSites) = (sector, systems, structures, stars, starSites);
        (_sites, _starPainter, _cores, _dust) = (sites, starPainter, cores, dust);
        (_time, _clock, _signalBus, _exploded) = (time, clock, signalBus, new Newcomer(time));
    }

    public override void Draw(Frame frame)
    {
        if (_sector.SeenSector is null) return;
        foreach (var site in _sector.Labels)
        {
            if (site.IsFinished || !frame.View.Sees(site.WorldPosition, 2 * SolarSystemSitePainter.Radius)) continue;
            var (paid, open) = _shown.GetValueOrDefault(site.UID);
            _sites.Draw(frame, site.StructureType, site.WorldPosition, paid, Ease.BackOut.At(open));
        }

        foreach (var system in _systems.GetDataFromSave())
        {
            if (frame.View.Sees(system.Position, DustRadius) && _stars.GetDataFromSave(system.UID) is { } star) DrawStar(frame, star);
        }
    }

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<StructureBuildSignal>(OnBuild, Object.Lifetime);
        _signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, Object.Lifetime);
    }

    protected override void Updated()
    {
        if (!_sector.IsActive) return;
        var multiplier = 0;
        foreach (var site in _sector.Labels)
        {
            if (site.IsFinished) continue;
            if (multiplier == 0) multiplier = _starSites.CostMultiplier;
            var paid = site.IsBuilt ? 1 : PartPaid(site, multiplier);
            var shown = _shown.GetValueOrDefault(site.UID, (paid, 0));
            var step = FillingSpeed * _time.Delta;
            _shown[site.UID] = (shown.Paid + Math.Clamp(paid - shown.Paid, -step, step), Math.Min(1, shown.Open + OpeningSpeed * _time.Delta));
        }
    }

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.StructureGroupType == StructureGroupTypeEnum.Star) _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.BuildSphere });
    }

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState == StarStateEnum.StarCore) _exploded.Begin(signal.GUID);
    }

    private float PartPaid(StructureData site, int multiplier)
    {
        var (paid, price) = (0, 0);
        foreach (var (resource, amount) in _structures.GetStructureResources(site.StructureType))
        {
            paid += site.Resources.GetValueOrDefault(resource);
            price += amount * multiplier;
        }

        return Math.Clamp((float)paid / price, 0, 1);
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
                if (grown < 1) _dust.Draw(frame, star.StarPosition, DustRadius * (1 - 0.5f * grown), 0.8f * (1 - grown));
                _starPainter.Draw(frame, star.StarType, star.StarPosition, RadiusOf(star.StarType) * float.Lerp(FirstSize, 1, grown));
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
