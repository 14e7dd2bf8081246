namespace Quenvell.Tests;

public sealed class StarLabelsTest
{
    [Fact]
    public void From_far_away_only_the_nearest_star_site_shows_its_price()
    {
        using var player = new PlayerInSpace();
        player.Configure(player.Region);
        player.Game.Fire(new BlackHoleCreationSignal { UID = player.Region.UID });
        var labels = player.Game.Make<SceneObject>("SolarSystems/SimplifiedSolarSystemDiegetics.xml");
        player.Game.Play(1);
        Assert.Equal(player.Sites, ShownSites());

        var last = player.Sites[^1];
        player.FlyTo(last.WorldPosition);
        player.Game.Do(() => player.Game.Get<CameraModel>().InvokeScrollZoomPerformed(-20));
        player.Game.Play(2);
        Assert.Equal([last], ShownSites());

        IEnumerable<StructureData> ShownSites() => labels.GetAllInChildren<SimplifiedSolarSystemDiegeticController>()
            .Zip(player.Game.Get<GalaxySectorController>().Labels).Where(static label => label.First.IsImportant).Select(static label => label.Second);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(300)]
    public void A_star_site_in_the_picture_says_what_it_costs_wherever_the_player_comes_from(float distance)
    {
        using var player = new PlayerInSpace();
        player.Configure(player.Region);
        var labels = player.Game.Make<SceneObject>("SolarSystems/SimplifiedSolarSystemDiegetics.xml");
        player.FlyTo(player.Sites[0].WorldPosition + distance * CameraGround.Ahead);
        player.Game.Play(2);
        Assert.True(labels.GetInChildren<SimplifiedSolarSystemDiegeticController>()!.IsReadable);
    }
}
