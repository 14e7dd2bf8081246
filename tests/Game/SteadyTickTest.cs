namespace Quenvell.Tests;

public sealed class SteadyTickTest
{
    [Fact]
    public void A_tick_and_its_picture_allocate_nothing_among_two_thousand_particles()
    {
        using var game = new PlayedGame();
        game.Get<TilesSettings>().TilesFromCenterOfTileArea = 4;
        game.OpenGameScene();
        Assert.InRange(game.Get<World>().Query<ParticleComponentData>().Count, 2000, 2300);
        game.Play(4); // By then the hot spots of the area are made.

        Assert.Equal(0, Measure.Allocations(41, () => game.Tick()));
    }
}
