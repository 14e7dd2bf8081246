namespace Quenvell.UI;

/// <summary>A cluster of stars as the player sees it in a sector.</summary>
public sealed class StarClusterPortrait : Portrait
{
    private const float Size = 380;

    private static readonly Vector3 Gold = new(1.6f, 1, 0.5f);
    private static readonly Vector3 Blue = new(0.5f, 0.8f, 1.6f);

    [Service] private readonly StarClusterStarsMono _clusters = null!;

    public StarClusterPortrait() => Distance = 1900;

    public override void Draw(Frame frame) => _clusters.Draw(frame, Vector3.Zero, Size, 0, Gold, Blue, 1);
}
