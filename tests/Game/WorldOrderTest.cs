/*
 * Builds the whole game and expects its systems to report no conflicts.
 */
namespace Quenvell.Tests;

public sealed class WorldOrderTest
{
    [Fact]
    public void No_two_systems_write_the_same_in_no_fixed_order()
    {
        using var game = new PlayedGame();

        Assert.Empty(game.Get<WorldSystems>().Conflicts());
    }
}
