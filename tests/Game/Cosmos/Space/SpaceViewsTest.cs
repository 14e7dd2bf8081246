/*
 * Changes between the sector, solar systems and other layers, and checks the view, the block on
 * input and the place of the camera. A change takes time: input is blocked at once, the view
 * switches on the way, and control returns at the end. The tests therefore play a measured number
 * of seconds and look in between. Several interrupt a change with another request, a zoom, a death
 * or a departure, since a block that is not released would leave the player unable to steer.
 */
namespace Quenvell.Tests;

/// <summary>The views of space follow the camera and release the player's controls, however they are left.</summary>
public sealed class SpaceViewsTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    private bool IsBlocked => Game.Get<GameInputModel>().IsBlocked;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void A_solar_system_is_shown_while_the_camera_dives_and_the_sector_again_where_one_left_it()
    {
        Assert.Equal((SpaceViewTypeEnum.GalaxySector, false), (_player.View, IsBlocked));
        var system = _player.BuildStar();
        _player.FlyTo(new Vector3(100, 0, 800));
        // Taken before the dive, as the camera must come back to this place and not to the star or
        // the middle of the sector.
        var before = Game.Get<CameraModel>().InvokeCameraFollowPositionRequested()!.Value;
        var announced = Game.Listen<SpaceActivateLayerSignal>();
        _player.Enter(system);
        Assert.Equal(system, Assert.Single(announced).GUID);
        // No time has passed since the request: the old view is still shown, but the player can no
        // longer steer.
        Assert.Equal((SpaceViewTypeEnum.GalaxySector, true), (_player.View, IsBlocked));
        Game.Play(0.3);
        // After 0.3 seconds the system is shown while the camera still moves, so view and block
        // don't change together. After 1.3 seconds the player is free.
        Assert.Equal((SpaceViewTypeEnum.SolarSystem, true), (_player.View, IsBlocked));
        Game.Play(1);
        Assert.Equal((false, system), (IsBlocked, Game.Get<SpaceMediator>().GetCurrentSolarSystem()));
        Assert.Equal(new Vector4(0, 0, 900, 0), Game.Host.Stage.Values.Get("_MainStarWorldPosition")); // The rocks are lit from there.

        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(2.5);
        Assert.Equal((SpaceViewTypeEnum.GalaxySector, false), (_player.View, IsBlocked));
        Assert.Null(Game.Get<SpaceMediator>().GetCurrentSolarSystem());
        Assert.True(Vector3.Distance(before, Game.Get<CameraModel>().InvokeCameraFollowPositionRequested()!.Value) < 1);
    }

    [Fact]
    public void Travelling_between_two_solar_systems_shows_the_new_one_and_later_the_sector_where_the_player_left_it()
    {
        var (first, second) = (_player.BuildStar(), _player.BuildStar(uid: "second", place: new Vector3(600, 0, 900)));
        _player.FlyTo(new Vector3(100, 0, 800));
        // Taken once, before the first system. The second is entered straight from the first, and
        // this must not replace the remembered place in the sector.
        var before = Game.Get<CameraModel>().InvokeCameraFollowPositionRequested()!.Value;
        foreach (var system in new[] { first, second })
        {
            _player.Enter(system);
            Game.Play(3);
            Assert.Equal(system, Game.Get<SolarSystemController>().ShownStar?.StarUID);
        }

        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Assert.Equal(0, Vector3.Distance(before, Game.Get<CameraModel>().InvokeCameraFollowPositionRequested()!.Value), 1f);
    }

    [Fact]
    public void Stars_and_the_singularity_can_be_reached_although_the_file_of_space_was_lost()
    {
        Game.Do(Game.Get<SpaceShortcuts>().MakeBlackHole);
        var star = _player.BuildStar();
        var folder = Game.Host.Folders.Saves;
        // The files are deleted between the end of the old game and the start of the next.
        // Earlier, the closing game could write them again; later, they would already have been
        // read.
        _player.Restart(meanwhile: () => Array.ForEach(Directory.GetFiles(folder, "Space.*"), File.Delete));
        // Takes exactly one error out of the log: the loss has to be reported, and once.
        Assert.StartsWith("The save files Space.dat are gone", Assert.Single(Game.Log.TakeErrors()), StringComparison.Ordinal);
        // The system is still in the save data and has its entity in the sector, so neither
        // depends on the lost file.
        Assert.Equal(star, Assert.Single(Game.Get<SolarSystemController>().GetDataFromSave()).UID);
        Assert.Equal(1, _player.Count(GameEntityTypeEnum.SimplifiedSolarSystem));
        Assert.True(Game.Get<World>().Singleton<InitialSingularityComponentData>().Exists);
    }

    [Fact]
    public void On_the_way_to_a_star_the_pilot_grows_slowly()
    {
        Game.ShowThroughCamera();
        var (pilot, star) = (Game.Get<PilotPainter>(), _player.BuildStar());
        Game.Play(1);
        _player.Enter(star);
        var (most, first) = (0f, pilot.Scale);
        for (var tick = 0; tick < 90; tick++)
        {
            var before = pilot.Scale;
            Game.Tick();
            // Keeps the largest growth from one tick to the next. From 2 to 2.1 is a factor of
            // 1.05, and shrinking stays below 1, so only a sudden jump upwards breaks the limit of
            // 1.1.
            most = Math.Max(most, pilot.Scale / before);
        }

        // Without this a pilot that never changes size would pass, as its factor is 1 in each
        // tick.
        Assert.NotEqual(first, pilot.Scale);
        Assert.InRange(most, 0, 1.1f);
    }

    [Fact]
    public void The_planets_of_a_sector_stay_in_place_until_it_appears_again()
    {
        var planets = Game.Make<SceneObject>("Planets/Planets.xml").GetInChildren<SimplifiedPlanetsView>()!;
        Game.Tick();
        var before = planets.Visit;
        _player.Enter(_player.BuildStar());
        Game.Tick(2);
        // Two ticks after the request the sector is still visible, so a new value of Visit now
        // would move the planets before the player's eyes.
        Assert.Equal((SpaceViewTypeEnum.GalaxySector, before), (_player.View, planets.Visit));
        Game.Play(3);
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Assert.NotEqual(before, planets.Visit);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_way_to_the_sector_opens_with_the_black_hole(bool hasBlackHole)
    {
        // The button belongs to the UI scene, which must be loaded before it can be found.
        Game.Load(SceneTypeEnum.UI);
        var button = Game.Scene(SceneTypeEnum.UI).Find<Canvas>("Hud").Find<Button>("ReturnToGalaxyButton");
        if (hasBlackHole) Game.Get<BlackHoleMediator>().GetDataFromSave().Add(new BlackHoleData { UID = "hole", ParentUID = "GalaxySector0" });
        _player.Enter(_player.BuildStar());
        Game.Play(3);
        Assert.Equal(hasBlackHole, button.Active);
    }

    [Fact]
    public void After_two_requests_for_a_view_the_last_one_counts_and_the_player_can_steer()
    {
        // No star with this name was built. The request back follows without any play in between,
        // so the first change is overtaken before it has got anywhere.
        _player.Enter("nowhere");
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Assert.Equal((SpaceViewTypeEnum.GalaxySector, false), (_player.View, IsBlocked));
        Assert.Null(Game.Get<SpaceMediator>().GetCurrentSolarSystem());
        // The centre of the region must be there once: neither lost in the hurry nor made twice.
        Assert.Equal(1, _player.Count(GameEntityTypeEnum.StarburstRegionCenter));
    }

    [Fact]
    public void An_earlier_zoom_that_ends_on_the_way_to_the_sector_doesnt_free_the_player()
    {
        _player.Enter(_player.BuildStar());
        Game.Play(3);
        Game.Fire(new ZoomSignal { EndValue = 500, Duration = 0.5f });
        Game.Fire(new BackToGalaxyViewSignal());
        // The zoom ends after 0.5 seconds, the way to the sector later. At 0.6 the end of the zoom
        // must not have lifted the block that belongs to the longer change.
        Game.Play(0.6);
        Assert.True(IsBlocked);
        Game.Play(2);
        Assert.False(IsBlocked);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.3)]
    public void Leaving_space_in_the_middle_of_a_change_leaves_nothing_blocked(double seconds)
    {
        _player.Enter("nowhere");
        Game.Play(seconds);
        Game.Show(LayerTypeEnum.Atom);
        Game.Play(3);
        Assert.Equal((SpaceViewTypeEnum.None, false), (_player.View, IsBlocked));
        Assert.Equal("", Game.Get<PlayerHolds>().ToString());
        // The entities of the sector go away together with its view.
        Assert.Equal(0, _player.Count(GameEntityTypeEnum.StarburstRegionCenter));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_player_who_dies_in_space_comes_back_over_the_middle_of_the_sector(bool isInSystem)
    {
        if (isInSystem) _player.Enter(_player.BuildStar());
        Game.Play(3);
        Game.Fire(new ChangePlayerHealthSignal { HealthValue = -1000 });
        Game.Play(1);
        // The character has to be gone first, or its existence after the respawn would prove
        // nothing.
        Assert.False(Game.Get<World>().Singleton<PlayerCharacterComponentData>().Exists);

        Game.Fire(new PlayerRespawnSignal());
        Game.Play(3);
        Assert.Equal((SpaceViewTypeEnum.GalaxySector, false, ""), (_player.View, IsBlocked, Game.Get<PlayerHolds>().ToString()));
        Assert.True(Game.Get<World>().Singleton<PlayerCharacterComponentData>().Exists);
        // Within 1 of the origin, also for the player who died inside a system away from it.
        Assert.Equal(0, Game.Get<CameraModel>().InvokeCameraFollowPositionRequested()!.Value.Length(), 1f);
    }
}
