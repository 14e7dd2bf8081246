namespace Quenvell.UI;

/// <summary>A galaxy as the player sees it from a sector.</summary>
public sealed class GalaxyPortrait : Portrait
{
    private const float Size = 20;

    private static readonly Vector3 Arms = new(0.6f, 0.5f, 1.2f);

    [Service] private readonly GalaxyVisualizationController _galaxies = null!;

    public GalaxyPortrait() => (Distance, Pitch) = (95, 50);

    public override void Draw(Frame frame) => _galaxies.Draw(frame, Vector3.Zero, Size, Vector3.UnitY, 0, Arms, 1);
}
