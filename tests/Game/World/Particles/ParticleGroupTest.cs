/*
 * Scatters points over a tile in each of three lands, lets ParticleGroup gather them, and measures
 * the shape of the groups. Lengths run along the Way of a group and widths across it, so the
 * checks hold whichever way a group points.
 */
namespace Quenvell.Tests;

public sealed class ParticleGroupTest
{
    private const float Tile = 70, Seam = 8.75f;

    /// <summary>
    /// Each point lies in another land: the groups are long in the first, about round in the second
    /// and threaded in the third.
    /// </summary>
    private static readonly Vector3 Calm = new(385, 0, -315), Stormy = new(35, 0, 385), Woven = new(-385, 0, -35);

    [Fact]
    public void Each_land_has_groups_of_its_own_shape()
    {
        Assert.All(GroupsAt(Calm), static group => Assert.True(LengthOf(group) > 3 * WidthOf(group)));
        Assert.All(GroupsAt(Stormy), static group => Assert.InRange(LengthOf(group) / WidthOf(group), 0.7f, 1.4f));
        // Sideways places must be whole multiples of Seam: 17.5 gives 2 and passes, while 13.125
        // gives 1.5 and fails.
        Assert.All(GroupsAt(Woven).SelectMany(static group => group.Select(place => Vector3.Dot(place, Aside(group)) / Seam)), static threads =>
            Assert.Equal(MathF.Round(threads), threads, 0.01f));
    }

    /// <summary>Returns the groups of many particles in a tile around this point.</summary>
    private static IEnumerable<IGrouping<ParticleGroup, Vector3>> GroupsAt(Vector3 middle)
    {
        // The fixed seed gives the same points in each run.
        var random = new SeededRandom(1);
        // A point is grouped by where it fell, but the group holds the place to which Gather moved
        // it.
        return Enumerable.Range(0, 1000)
            .Select(_ => middle + new Vector3(random.Between(-Tile, Tile) / 2, 0, random.Between(-Tile, Tile) / 2))
            .GroupBy(ParticleGroup.At, static place => ParticleGroup.At(place).Gather(place));
    }

    /// <summary>
    /// Way turned by a right angle on the ground: (1, 0, 0) becomes (0, 0, 1).
    /// </summary>
    private static Vector3 Aside(IGrouping<ParticleGroup, Vector3> group) => new(-group.Key.Way.Z, 0, group.Key.Way.X);

    private static float LengthOf(IGrouping<ParticleGroup, Vector3> group) => Spread(group, group.Key.Way);

    private static float WidthOf(IGrouping<ParticleGroup, Vector3> group) => Spread(group, Aside(group));

    private static float Spread(IEnumerable<Vector3> places, Vector3 way) =>
        places.Max(place => Vector3.Dot(place, way)) - places.Min(place => Vector3.Dot(place, way));
}
