/*
 * Compares flights before and after a region reaches the state Small, which brings in both the
 * streams and the gathering of elements. Speed is the length of what SpaceCurrents.Carry returns
 * for a way, where 1 means neither help nor hindrance. The load is read from the player's storage
 * after a fixed flight.
 */
namespace Quenvell.Tests;

/// <summary>A flight between the stars is worth its time.</summary>
public sealed class SpaceStreamTest
{
    [Fact]
    public void Streams_and_black_holes_carry_the_player_along()
    {
        using var player = new PlayerInSpace();
        var currents = player.Game.Get<SpaceCurrents>();
        // The loop below moves this point by 5 at a time until it is within 1 of the middle of a
        // stream.
        var place = new Vector3(3000, 0, 0);
        while (MathF.Abs(SpaceCurrents.FindStream(place).Away) > 1) place.X += 5;
        var along = SpaceCurrents.FindStream(place).Way;
        var across = Vector3.Cross(along, Vector3.UnitY);
        Assert.Equal(1, SpeedOf(along, place), 0.01f);
        player.Region.StarburstRegionState = StarburstRegionStateEnum.Small;
        Assert.InRange(SpeedOf(along, place), 1.5f, 2);
        // A stream helps equally in both directions, unlike the black hole below, which speeds up
        // one way and slows down the opposite one.
        Assert.Equal(SpeedOf(along, place), SpeedOf(-along, place), 0.01f);
        Assert.Equal(1, SpeedOf(across, place), 0.01f);

        player.Game.Get<BlackHoleMediator>().GetDataFromSave().Add(new BlackHoleData { UID = "hole" });
        var beside = CameraGround.Right * 300;
        Assert.InRange(SpeedOf(CameraGround.Ahead, beside), 1.3f, 2);
        Assert.InRange(SpeedOf(-CameraGround.Ahead, beside), 0.4f, 0.7f);
        Assert.Equal(1, SpeedOf(-CameraGround.Right, beside), 0.01f);

        float SpeedOf(Vector3 way, Vector3 from) => currents.Carry(way, from).Length();
    }

    [Fact]
    public void Once_a_region_is_finished_a_flight_through_space_gathers_what_the_player_knows()
    {
        using var player = new PlayerInSpace();
        var game = player.Game;
        // A single unit makes iron known. Nickel was never owned and must therefore not be
        // gathered.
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
                // 40 steps of 100, each held for 0.1 seconds: 3900 in 4 seconds of play.
                player.FlyTo(new Vector3(3000, 0, i * 100));
                game.Play(0.1);
            }

            return game.Get<PlayerStorageManager>().GetLoad();
        }
    }
}
