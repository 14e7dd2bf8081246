namespace Quenvell.Game;

/// <summary>The state of a building site that determines how it is drawn.</summary>
/// <param name="Radius">Distance within which the player pays for the site.</param>
/// <param name="Paid">Share of the price that has been delivered. Changes gradually.</param>
/// <param name="SincePayment">Seconds since the last payment.</param>
/// <param name="Solid">Less than 1 while the building would hide the pilot. The part above the pilot is then drawn as light.</param>
public readonly record struct DrawnSite(Vector3 Place, float Radius, float Paid, float SincePayment = 10, float Solid = 1)
{
    /// <summary>Share of a building's height that is too low to hide the pilot.</summary>
    private const float Low = 0.4f;

    public Matrix4x4 Pose => StructurePlace.At(Place);

    /// <summary>Returns the height in the world up to which the building is solid. The part above is drawn as light.</summary>
    public float Stands(float height) => Paid > 0 ? Place.Y + height * Math.Min(Paid, float.Lerp(Low, 1, Solid)) : float.MinValue;
}
