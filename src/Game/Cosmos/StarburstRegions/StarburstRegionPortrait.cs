namespace Quenvell.UI;

/// <summary>Shows a region with one of its stars in front of the sky.</summary>
public sealed class StarburstRegionPortrait : Portrait
{
    private SkyPainter _sky = null!;
    private StarburstClusterPainter _regions = null!;
    private StarPainter _stars = null!;
    private BlackHolePainter _holes = null!;

    public StarburstRegionPortrait()
    {
        Distance = 2600;
        Pitch = 47;
        FieldOfView = 30;
        Every = 4;
    }

    public StructureTypeEnum Region { get; set; }

    /// <summary>Place of the region in its sector, which affects its colours.</summary>
    public Vector3 Home { get; set; }

    /// <summary>The type of star in the region. None shows the black hole instead.</summary>
    public StructureTypeEnum Star { get; set; }

    public void Init(SkyPainter sky, StarburstClusterPainter regions, StarPainter stars, BlackHolePainter holes) =>
        (_sky, _regions, _stars, _holes) = (sky, regions, stars, holes);

    public override void Draw(Frame frame)
    {
        _sky.Draw(frame);
        _regions.Draw(frame, Region, Vector3.Zero, home: Home);
        if (Star == StructureTypeEnum.None) _holes.Draw(frame, Vector3.Zero, 3.8f);
        else _stars.Draw(frame, Star, Vector3.Zero, 190);
    }
}
