namespace Corvamere.Engine;

/// <summary>
/// Where an entity was at the end of the previous tick. Drawing interpolates between this and the current transform. The engine keeps it up to date.
/// </summary>
public struct PreviousTransform
{
    public Transform Value;
}
