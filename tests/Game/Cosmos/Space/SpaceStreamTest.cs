namespace Quenvell.Tests;

/// <summary>A flight between the stars is worth its time.</summary>
public sealed class SpaceStreamTest
{
    [Fact]
    public void Once_a_region_is_finished_a_flight_through_space_gathers_what_the_player_knows()
    {
        using var player = new PlayerInSpace();
        var game = player.Game;
        game.Pay(ResourceTypeEnum.Iron, 1);
        Assert.Empty(Fly());
        player.Region.StarburstRegionState = StarburstRegionStateEnum.Small;
        var load = Fly();
        Assert.InRange(load.GetValueOrDefault(ResourceTypeEnum.Iron), 20, 1000);
        Assert.DoesNotContain(ResourceTypeEnum.Nickel, load.Keys);

        Dictionary<ResourceTypeEnum, int> Fly()
        {
            player.FlyTo(new Vector3(3000, 0, 0));
            for (var i = 0; i < 40; i++)
            {
                player.FlyTo(new Vector3(3000, 0, i * 100));
                game.Play(0.1);
            }

            return game.Get<PlayerStorageManager>().GetLoad();
        }
    }
}
