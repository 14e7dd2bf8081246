namespace Quenvell.Game;

/// <summary>Shows the regions of a sector: calm knots of gas that wait, and clouds in which stars are born.</summary>
public sealed class StarburstRegionsView : DrawnComponent
{
    /// <summary>A new cloud waits until its black hole has grown.</summary>
    private const float SecondsUntilCloud = 3.2f;

    private const float SecondsToUnfold = 3;

    /// <summary>Thin gas gathers around the sites of the first stars, before there is a black hole that draws it in.</summary>
    private const float Beginning = 0.3f;

    private GalaxySectorController _sector = null!;
    private StarburstRegionManager _regions = null!;
    private StarburstClusterPainter _painter = null!;
    private SignalBus _signalBus = null!;
    private Newcomer _newest = null!;

    public void Init(GalaxySectorController sector, StarburstRegionManager regions, StarburstClusterPainter painter, SignalBus signalBus, GameTime time) =>
        (_sector, _regions, _painter, _signalBus, _newest) = (sector, regions, painter, signalBus, new Newcomer(time));

    public override void Draw(Frame frame)
    {
        if (_sector.SeenSector is not { } sector) return;
        foreach (var region in _regions.GetDataFromSave())
        {
            if (region.ParentUID != sector) continue;
            if (region.StarburstRegionState != StarburstRegionStateEnum.Center)
                _painter.Draw(frame, region.StructureType, region.WorldPosition, VisibilityOf(region));
            else if (frame.View.Sees(region.WorldPosition, StarburstClusterPainter.CentreRadius)) _painter.DrawCentre(frame, region.WorldPosition);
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
