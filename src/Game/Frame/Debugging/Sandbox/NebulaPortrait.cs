namespace Quenvell.UI;

/// <summary>The spiral of clouds at a region that isn't open yet.</summary>
public sealed class NebulaPortrait : Portrait
{
    private SleepingRegionPainter _regions = null!;

    public NebulaPortrait() => (Distance, Pitch) = (3000, 55);

    public void Init(SleepingRegionPainter regions) => _regions = regions;

    public override void Draw(Frame frame) => _regions.Draw(frame, Vector3.Zero);
}
