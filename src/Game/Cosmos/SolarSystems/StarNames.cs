namespace Quenvell.UI;

/// <summary>Knows where the labels of stars and regions are in the view of a sector, so that other labels can make room for them.</summary>
public sealed class StarNames(CameraManager camera) : LabelAreas
{
    /// <summary>The label of the star under the pointer, or null.</summary>
    internal SimplifiedSolarSystemDiegeticController? Pointed { get; set; }

    /// <summary>The star whose label says that the player is led there, or null.</summary>
    internal Vector3? Goal { get; set; }

    /// <summary>Areas of the names of regions.</summary>
    internal List<Box> Regions { get; } = [];

    /// <summary>Whether the labels are the map that the player reads from far away.</summary>
    internal bool AreMap => camera.IsFarAway;
}
