namespace Quenvell.Game;

/// <summary>The ground behind a building, as seen from the camera, where the building hides the pilot.</summary>
/// <param name="From">Distance from the middle of the building to the start of the area. Negative if the area begins in front of the middle.</param>
/// <param name="To">Distance from the middle of the building to the end of the area.</param>
/// <param name="Aside">Half of the width.</param>
public readonly record struct HidingArea(float From, float To, float Aside)
{
    /// <param name="place">Position relative to the building.</param>
    public bool Contains(Vector3 place)
    {
        var behind = Vector3.Dot(place, CameraGround.Ahead);
        var aside = Vector3.Dot(place, CameraGround.Right);
        return behind > From && behind < To && MathF.Abs(aside) < Aside;
    }
}
