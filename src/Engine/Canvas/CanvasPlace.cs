namespace Corvamere.Engine;

public enum CanvasPlace
{
    /// <summary>Fills the screen, in front of the world.</summary>
    Screen,

    /// <summary>Stands in the world and always faces the camera.</summary>
    Facing,

    /// <summary>Lies flat on the ground. Its text runs along the object's x axis.</summary>
    Ground,
}
