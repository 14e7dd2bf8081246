namespace Quenvell.Game;

/// <summary>A place where a cosmic string can run into another one.</summary>
/// <param name="String">The string that goes on from here, or null at the end of all strings.</param>
/// <param name="Point">Index of the first point of that string that both share.</param>
/// <param name="Rest">Distance from here to the end of all strings.</param>
public readonly record struct StringJoint(CosmicString? String, int Point, Vector3 Position, float Rest);
