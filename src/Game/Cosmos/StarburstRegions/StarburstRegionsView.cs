namespace Quenvell.Game;

/// <summary>Shows the regions of a sector: calm knots of gas that wait, and clouds in which stars are born.</summary>
public sealed class StarburstRegionsView : DrawnComponent
{
    private GalaxySectorController _sector = null!;
    private StarburstRegionManager _regions = null!;
    private StarburstClusterPainter _painter = null!;

    public void Init(GalaxySectorController sector, StarburstRegionManager regions, StarburstClusterPainter painter) =>
        (_sector, _regions, _painter) = (sector, regions, painter);

    public override void Draw(Frame frame)
    {
        if (!_sector.IsActive) return;
        foreach (var region in _regions.GetDataFromSave())
        {
            if (region.ParentUID != _sector.CurrentGalaxySector || region.StarburstRegionState == StarburstRegionStateEnum.ConfigurationDone) continue;
            if (region.StarburstRegionState != StarburstRegionStateEnum.Center) _painter.Draw(frame, region.StructureType, region.WorldPosition);
            else if (frame.View.Sees(region.WorldPosition, StarburstClusterPainter.CentreRadius)) _painter.DrawCentre(frame, region.WorldPosition);
        }
    }
}
