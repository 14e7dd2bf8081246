namespace Corvamere.Engine;

/// <summary>Where a canvas is.</summary>
public enum CanvasPlace
{
    /// <summary>Fills the screen, over the world.</summary>
    Screen,

    /// <summary>At its place in the world, turned to the camera.</summary>
    Facing,

    /// <summary>Flat on the ground, its text running along its own x axis.</summary>
    Ground,
}
