namespace Quenvell.Game;

/// <summary>Computes from the place of a star how it differs from others of its type. No two stars share a place, and none ever moves.</summary>
public static class StarTraits
{
    /// <returns>A number from 0 to 1.</returns>
    public static float Find(Vector3 place, StarTrait trait) => SeededRandom.PartOf(((int)place.X * 31 + (int)place.Z) * 8 + (int)trait);
}
