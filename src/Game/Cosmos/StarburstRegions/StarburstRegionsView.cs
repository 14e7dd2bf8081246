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

    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly StarburstRegionManager _regions = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly SleepingRegions _sleeping = null!;
    [Service] private readonly StarburstClusterPainter _painter = null!;
    [Service] private readonly SleepingRegionPainter _sleepers = null!;
    [Service] private readonly StarStreamPainter _streams = null!;
    [Service] private readonly ConstellationPainter _constellations = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private Newcomer _newest = null!;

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
        _newest = new Newcomer(_time);
        _signalBus.Subscribe<CreateStarburstRegionSignal>(signal => _newest.Begin(signal.UID), Object.Lifetime);
    }
}
