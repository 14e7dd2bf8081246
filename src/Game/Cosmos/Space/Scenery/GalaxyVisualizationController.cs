namespace Quenvell.Game;

/// <summary>
/// Draws a galaxy as one sees it from outside: thin shells of stars and gas, one over the other, so that it has a thickness for who flies past.
/// </summary>
public sealed class GalaxyVisualizationController(RenderAssets assets)
{
    private const int NumShells = 5;

    /// <summary>Of all shells together, in radii.</summary>
    private const float Thickness = 0.16f;

    /// <summary>Where the light of the thickest shell has fallen to one half, as a part of the radius. It is narrower in those above and below.</summary>
    private const float HalfIntensityNormalizedDistance = 0.24f;

    private readonly Material _shell = assets.Material("Space/GalaxyShell");

    /// <param name="frame">The picture.</param>
    /// <param name="place">Its middle.</param>
    /// <param name="radius">Of its disc.</param>
    /// <param name="axis">About which it turns.</param>
    /// <param name="own">From 0 to 1: what makes it another one than the next.</param>
    /// <param name="colour">Of its arms.</param>
    /// <param name="light">From 0 to 1.</param>
    public void Draw(Frame frame, Vector3 place, float radius, Vector3 axis, float own, Vector3 colour, float light)
    {
        for (var i = 1; i <= NumShells; i++)
        {
            var height = (float)i / NumShells - 0.5f;
            var dense = 1 - MathF.Abs(2 * height);
            frame.Add(_shell, Mesh.Quad, new Instance(
                new Vector4(place - axis * (height * Thickness * radius), radius), new Vector4(colour, light), new Vector4(axis, own),
                new Vector4(dense * HalfIntensityNormalizedDistance, dense * MathF.Tau, 0, 0)));
        }
    }
}
