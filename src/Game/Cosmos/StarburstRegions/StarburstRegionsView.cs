namespace Quenvell.Game;

/// <summary>
/// Shows the regions of a sector: those that open later, those that wait for the player's choice, and those with stars. Finished regions have a constellation,
/// and streams of stars between them.
/// </summary>
public sealed class StarburstRegionsView : DrawnComponent
{
    /// <summary>Seconds in which the black hole grows before its cloud appears.</summary>
    private const float SecondsUntilCloud = 3.2f;

    private const float SecondsToUnfold = 3;

    /// <summary>Visibility of the thin gas around the first star sites, before the region is finished.</summary>
    private const float Beginning = 0.3f;

    /// <summary>Longest distance between two regions that a stream connects. Farther ones are connected through the middle of the sector.</summary>
    private const float LongestStream = 12_000;

    private GalaxySectorController _sector = null!;
    private StarburstRegionManager _regions = null!;
    private StarMediator _stars = null!;
    private SleepingRegions _sleeping = null!;
    private StarburstClusterPainter _painter = null!;
    private SleepingRegionPainter _sleepers = null!;
    private StarStreamPainter _streams = null!;
    private ConstellationPainter _constellations = null!;
    private SignalBus _signalBus = null!;
    private Newcomer _newest = null!;

    public void Init(
        GalaxySectorController sector, StarburstRegionManager regions, SleepingRegions sleeping, StarMediator stars, StarburstClusterPainter painter,
        SleepingRegionPainter sleepers, StarStreamPainter streams, ConstellationPainter constellations, SignalBus signalBus, GameTime time)
    {
        (_sector, _regions, _sleeping, _stars, _signalBus) = (sector, regions, sleeping, stars, signalBus);
        _newest = new Newcomer(time);
        (_painter, _sleepers, _streams, _constellations) = (painter, sleepers, streams, constellations);
    }

    public override void Draw(Frame frame)
    {
        if (_sector.SeenSector is not { } sector) return;
        if (sector == GalaxySectorData.FirstUID) foreach (var place in _sleeping.Find()) _sleepers.Draw(frame, place);
        var regions = _regions.GetDataFromSave();
        for (var i = 0; i < regions.Count; i++)
        {
            var region = regions[i];
            if (region.ParentUID != sector) continue;
            if (region.IsFinished) DrawFinished(frame, region, regions, i);
            if (region.StarburstRegionState != StarburstRegionStateEnum.Center)
                _painter.Draw(frame, region.StructureType, region.WorldPosition, VisibilityOf(region));
            else if (frame.View.Sees(region.WorldPosition, StarburstClusterPainter.CentreRadius)) _painter.DrawCentre(frame, region.WorldPosition);
        }
    }

    private void DrawFinished(Frame frame, StarburstRegionData region, List<StarburstRegionData> regions, int number)
    {
        var place = region.WorldPosition;
        var colour = StarburstClusterPainter.ColoursOf(region.StructureType, region.WorldPosition).Inner;
        _constellations.Draw(frame, place, region.UID, _stars.GetDataFromSave(), colour);
        for (var i = 0; i < number; i++)
        {
            var other = regions[i];
            if (!other.IsFinished || other.ParentUID != region.ParentUID || Vector3.Distance(other.WorldPosition, place) > LongestStream) continue;
            _streams.Draw(frame, other.WorldPosition, place, StarburstClusterPainter.ColoursOf(other.StructureType, other.WorldPosition).Inner, colour);
        }
    }

    private float VisibilityOf(StarburstRegionData region) => region.StarburstRegionState == StarburstRegionStateEnum.ConfigurationDone
        ? Beginning
        : float.Lerp(Beginning, 1, _newest.PartOf(region.UID, SecondsToUnfold, SecondsUntilCloud));

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<CreateStarburstRegionSignal>(signal => _newest.Begin(signal.UID), Object.Lifetime);
    }
}
