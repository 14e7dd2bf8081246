namespace Quenvell.UI;

/// <summary>Shows a kind of region with one of its stars, before its sky.</summary>
public sealed class StarburstRegionPortrait : Portrait
{
    private SkyPainter _sky = null!;
    private StarburstClusterPainter _regions = null!;
    private StarPainter _stars = null!;

    public StarburstRegionPortrait() => (Distance, Pitch, FieldOfView, Every) = (2600, 47, 30, 4);

    public StructureTypeEnum Region { get; set; }

    public StructureTypeEnum Star { get; set; }

    public void Init(SkyPainter sky, StarburstClusterPainter regions, StarPainter stars) => (_sky, _regions, _stars) = (sky, regions, stars);

    public override void Draw(Frame frame)
    {
        _sky.Draw(frame);
        _regions.Draw(frame, Region, Vector3.Zero);
        _stars.Draw(frame, Star, Vector3.Zero, 190);
    }
}
