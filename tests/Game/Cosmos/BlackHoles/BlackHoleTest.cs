/*
 * Checks how stars and their black hole affect each other: a star that the player has entered adds
 * to the progress of its hole, and a growing hole ends its stars. Begin creates one black hole and
 * a star that belongs to it, and the tests then fire the signals and read the saved data.
 */
namespace Quenvell.Tests;

/// <summary>Stars that end let their black hole grow, which then swallows them.</summary>
public sealed class BlackHoleTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    private BlackHoleData Hole => Game.Get<BlackHoleMediator>().GetDataFromSave("hole")!;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void A_star_counts_for_its_own_black_hole()
    {
        Begin();
        // The player has not entered the star yet, so the signal has no star to count and progress
        // stays 0.
        Game.Fire(new BlackHoleProgressSignal());
        Assert.Equal(0, Hole.Progress);
        _player.Enter("star");
        Game.Play(1);
        Game.Fire(new BlackHoleProgressSignal());
        // Restarts before the check, so the progress must have been saved.
        _player.Restart();
        Assert.Equal(1, Hole.Progress);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_growing_black_hole_ends_the_stars_around_it_for_good(bool isTwoStep)
    {
        Begin();
        var states = Game.Listen<UpgradeBlackHoleStateAfterUpgrade>();
        Game.Fire(new UpgradeBlackHoleSignal { UID = "hole", State = Hole.BlackHoleState, IsTwoStepUpgrade = isTwoStep });
        Game.LetPass(TimeSpan.FromHours(1));
        Game.Play(5);
        Assert.Equal((BlackHoleStateEnum.SupermassiveBlackHole, 0), (Assert.Single(states).State, Hole.Progress));
        // A growth in two steps removes the star, which gives null here; otherwise it stays as a
        // complete remnant.
        Assert.Equal(isTwoStep ? null : StarStateEnum.SupernovaRemnantComplete, Game.Get<StarMediator>().GetDataFromSave("star")?.CurrentStarState);
    }

    private void Begin()
    {
        // Fires the signal twice to show that a repeated one adds no second black hole.
        for (var i = 0; i < 2; i++)
            Game.Fire(new StructureCreationSignal { UID = "hole", ParentUID = "GalaxySector0", StructureType = StructureTypeEnum.BlackHole, IsBuilt = true });
        Assert.Single(Game.Get<BlackHoleMediator>().GetDataFromSave());
        _player.BuildStar("hole");
    }
}
