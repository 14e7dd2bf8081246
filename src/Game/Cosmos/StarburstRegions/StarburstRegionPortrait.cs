namespace Quenvell.UI;

/// <summary>Shows a kind of region with one of its stars, before its sky.</summary>
public sealed class StarburstRegionPortrait : Portrait
{
    private SkyPainter _sky = null!;
    private StarburstClusterPainter _regions = null!;
    private StarPainter _stars = null!;
    private BlackHolePainter _holes = null!;

    public StarburstRegionPortrait() => (Distance, Pitch, FieldOfView, Every) = (2600, 47, 30, 4);

    public StructureTypeEnum Region { get; set; }

    /// <summary>Where it lies in its sector.</summary>
    public Vector3 Home { get; set; }

    /// <summary>Without one, the black hole shows that it has become.</summary>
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
