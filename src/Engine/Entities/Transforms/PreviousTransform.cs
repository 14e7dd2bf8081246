namespace Corvamere.Engine;

/// <summary>Where an entity was at the end of the last tick. Drawing mixes both; the engine keeps it up to date.</summary>
public struct PreviousTransform
{
    public Transform Value;
}
