namespace Quenvell.Game;

/// <summary>
/// Draws a galaxy from outside, as thin shells of stars and gas on top of each other. They give the galaxy some thickness when the player flies past.
/// </summary>
public sealed class GalaxyVisualizationController(RenderAssets assets)
{
    private const int NumShells = 5;

    /// <summary>Thickness of all shells together, relative to the radius.</summary>
    private const float Thickness = 0.16f;

    /// <summary>Distance from the centre at which the densest shell has half of its light, relative to the radius. It is shorter in the other shells.</summary>
    private const float HalfIntensityNormalizedDistance = 0.24f;

    private readonly Material _shell = assets.Material("Space/GalaxyShell");

    /// <param name="axis">Axis of rotation.</param>
    /// <param name="own">A number from 0 to 1 that makes this galaxy look different from others.</param>
    /// <param name="colour">Colour of the arms.</param>
    /// <param name="light">Brightness. The usual value is 1.</param>
    public void Draw(Frame frame, Vector3 place, float radius, Vector3 axis, float own, Vector3 colour, float light)
    {
        for (var i = 1; i < NumShells; i++) // The last shell is so thin that nobody would see it.
        {
            var height = (float)i / NumShells - 0.5f;
            var dense = 1 - MathF.Abs(2 * height);
            frame.Add(_shell, new Instance(
                new Vector4(place - axis * (height * Thickness * radius), radius), new Vector4(colour, light), new Vector4(axis, own),
                new Vector4(dense * HalfIntensityNormalizedDistance, dense * MathF.Tau, 0, 0)));
        }
    }
}
