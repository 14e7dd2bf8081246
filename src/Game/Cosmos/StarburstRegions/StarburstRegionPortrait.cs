namespace Quenvell.UI;

/// <summary>Shows a region with one of its stars in front of the sky.</summary>
public sealed class StarburstRegionPortrait : Portrait
{
    [Service] private readonly SkyPainter _sky = null!;
    [Service] private readonly StarburstClusterPainter _regions = null!;
    [Service] private readonly StarPainter _stars = null!;
    [Service] private readonly BlackHolePainter _holes = null!;

    public StarburstRegionPortrait()
    {
        Distance = 2600;
        Pitch = 47;
        FieldOfView = 30;
        Every = 4;
    }

    public StructureTypeEnum Region { get; set; }

    /// <summary>The type of star in the region. None shows the black hole instead.</summary>
    public StructureTypeEnum Star { get; set; }

    public override void Draw(Frame frame)
    {
        _sky.Draw(frame);
        _regions.Draw(frame, Region, Vector3.Zero);
        if (Star == StructureTypeEnum.None) _holes.Draw(frame, Vector3.Zero, 3.8f);
        else _stars.Draw(frame, Star, Vector3.Zero, 190);
    }
}
