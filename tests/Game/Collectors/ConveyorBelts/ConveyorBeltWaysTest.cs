namespace Quenvell.Tests;

public sealed class ConveyorBeltWaysTest
{
    [Theory]
    [InlineData(70)]
    [InlineData(900)]
    public void A_string_leads_from_the_graviton_to_the_singularity(float distance)
    {
        using var game = new PlayedGame();
        var graviton = new Vector3(distance, 0, 0);
        var way = game.Get<ConveyorBeltWays>().FindHome(graviton).Way;
        Assert.InRange(Vector3.Distance(way.Position(0), graviton), 0, 20);
        Assert.Equal(new Vector3(0, -2, 0), way.Position(1));
        Assert.InRange(way.Length, distance - 20, 1.3f * distance + 120);
    }
}
