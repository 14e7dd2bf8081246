namespace Quenvell.Game;

/// <summary>What sets a star apart from others of its kind. No two stand in the same place, and none ever moves.</summary>
public static class StarTraits
{
    /// <param name="place">Of the star.</param>
    /// <param name="trait">Each has a number of its own.</param>
    /// <returns>From 0 to 1.</returns>
    public static float Find(Vector3 place, StarTrait trait) => SeededRandom.Own(((int)place.X * 31 + (int)place.Z) * 8 + (int)trait);
}
