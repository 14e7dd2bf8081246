namespace Quenvell.UI;

/// <summary>The spiral of clouds at a region that isn't open yet.</summary>
public sealed class NebulaPortrait : Portrait
{
    [Service] private readonly SleepingRegionPainter _regions = null!;

    public NebulaPortrait() => (Distance, Pitch) = (3000, 55);

    public override void Draw(Frame frame) => _regions.Draw(frame, Vector3.Zero);
}
