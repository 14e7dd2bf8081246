/*
 * Checks which places the signs point to as stars, black holes, regions and sights appear or
 * change. The tests write objects straight into the saved data, and Find then runs a tick and asks
 * for the landmark of each kind as seen from a given place. The result has one entry per kind in
 * the order of LandmarkEnum, with null where no sign is shown.
 */
namespace Quenvell.Tests;

/// <summary>Signs show the player the way back from every place in space.</summary>
public sealed class LandmarksTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void Of_two_signs_in_the_same_direction_only_one_is_shown_and_in_a_system_only_that_of_its_star()
    {
        _player.BuildStar();
        var star = _player.Game.Get<StarMediator>().GetDataFromSave("star")!;
        var hole = new BlackHoleData { UID = "hole", WorldPosition = new Vector3(0, 0, 9000) };
        _player.Game.Get<BlackHoleManager>().GetDataFromSave().Add(hole);
        // Seen from here, star and black hole lie almost in one line, and only the black hole
        // keeps its sign. From between them they lie in opposite directions, so the next check
        // finds both.
        Assert.Equal([null, null, hole.WorldPosition, null, null], Find(new Vector3(100, 0, -5000)));
        Assert.Equal([null, null, hole.WorldPosition, star.StarPosition, null], Find(new Vector3(0, 0, 5000))); // Between the two.

        _player.Enter("star");
        _player.Game.Play(2);
        Assert.Equal([null, null, null, star.StarPosition, null], Find(star.StarPosition + Vector3.UnitX));
    }

    [Fact]
    public void Once_a_black_hole_has_grown_the_next_sleeping_region_calls_the_player()
    {
        // No position is given, so the black hole lies at the origin. Being supermassive, it is
        // done growing, and the last entry names the next region.
        var hole = new BlackHoleData { UID = "hole", BlackHoleState = BlackHoleStateEnum.SupermassiveBlackHole };
        _player.Game.Get<BlackHoleManager>().GetDataFromSave().Add(hole);
        Assert.Equal([null, null, hole.WorldPosition, null, new Vector3(5303, 0, 5303)], Find(new Vector3(900, 0, 800)));
    }

    [Fact]
    public void A_black_hole_that_can_grow_calls_the_player_from_far_away()
    {
        var near = new BlackHoleData { UID = "near", WorldPosition = new Vector3(0, 0, 3000) };
        // Three times as far away as the other one, but with as many stars as the next growth
        // needs. That outweighs the distance.
        var ready = new BlackHoleData { UID = "ready", WorldPosition = new Vector3(0, 0, 9000), Progress = _player.Game.Get<BlackHoleUpgrades>().StarsNeeded };
        _player.Game.Get<BlackHoleManager>().GetDataFromSave().AddRange([near, ready]);
        Assert.Equal(ready.WorldPosition, Find(default)[(int)LandmarkEnum.BlackHole]);
    }

    [Fact]
    public void A_star_that_the_player_can_light_comes_before_those_that_shine()
    {
        var game = _player.Game;
        _player.FlyTo(new Vector3(0, 0, 1500));
        _player.BuildStar();
        _player.Configure(_player.Region);
        // The star is one of two candidates for the same sign; the other is the only site that the
        // region offers.
        var (star, site) = (game.Get<StarMediator>().GetDataFromSave("star")!, Assert.Single(_player.Sites).WorldPosition);
        star.CurrentStarState = StarStateEnum.SupernovaRemnantComplete; // While a star burns, the player may have reasons to wait.
        Assert.Equal(star.StarPosition, Find(new Vector3(0, 0, 1500))[(int)LandmarkEnum.Star]);
        // Before this payment the site could not be lit, and the sign led to the star. With both
        // resources at hand it changes over to the site.
        game.Pay(ResourceTypeEnum.Hydrogen, 1000);
        game.Pay(ResourceTypeEnum.Helium, 1000);
        Assert.Equal(site, Find(new Vector3(0, 0, 1500))[(int)LandmarkEnum.Star]);

        game.Get<BlackHoleManager>().GetDataFromSave().Add(
            new BlackHoleData { UID = "grown", BlackHoleState = BlackHoleStateEnum.SupermassiveBlackHole, WorldPosition = new Vector3(0, 0, 9000) });
        game.Get<StarSites>().FindUnfinished().Single().BlackHoleUID = "grown"; // Now another star would be good for nothing.
        Assert.Equal(star.StarPosition, Find(new Vector3(0, 0, 1500))[(int)LandmarkEnum.Star]);
    }

    [Fact]
    public void Once_the_player_has_seen_all_near_sights_far_ones_call_them_one_after_another()
    {
        var game = _player.Game;
        // A visit counts for a kind and name together, so sights that share both are looked at
        // once.
        foreach (var sight in game.Get<WondersSO>().Layers[LayerTypeEnum.Space].DistinctBy(static sight => (sight.Kind, sight.Name)))
        {
            // Asked before the sight is marked as visited. A near one gives no sign, while a far
            // one must be the one that is called, so the order of the list is also the order of
            // the calls.
            Assert.Equal(sight.IsFar ? Wonder.AboveOf(sight.Place) : null, Find(default)[(int)LandmarkEnum.Sight]);
            game.Do(() => game.Get<WonderVisits>().Add(new Wonder(new DrawnWonder { Kind = sight.Kind }) { Name = sight.Name }));
        }

        Assert.Null(Find(default)[(int)LandmarkEnum.Sight]);
    }

    private Vector3?[] Find(Vector3 from)
    {
        // The tick lets the game take up what a test has just changed in the data.
        _player.Game.Tick();
        // Values come in ascending order, which lets the tests index the result by casting a
        // LandmarkEnum to int. This holds as long as the enum counts up from zero without gaps.
        return [.. Enum.GetValues<LandmarkEnum>().Select(kind => _player.Game.Get<Landmarks>().Find(kind, from)?.Place)];
    }
}
