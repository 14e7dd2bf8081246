namespace Quenvell.Tests;

public sealed class PlanetTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new();

    private PlayedGame Game => _player.Game;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void Each_planet_opens_the_next_orbit_until_there_are_no_more()
    {
        for (var orbit = 0; orbit < 3; orbit++)
        {
            Assert.Equal(orbit, _player.Slot!.Orbit);
            _player.Build();
        }

        Assert.Null(_player.Slot);
        Assert.Equal([0, 1, 2], _player.Planets.GetDataFromSave().Select(static planet => planet.Orbit));
        Assert.EndsWith("b", _player.Planets.GetFullName(_player.Planets.GetDataFromSave()[0]), StringComparison.Ordinal);
    }

    [Fact]
    public void A_planet_that_was_finished_while_the_player_was_away_has_worked_since_and_its_first_cycle_is_free()
    {
        var planet = _player.Build(StructureTypeEnum.PlanetGas1, 1);
        Assert.Empty(_player.Production.GetCycles());
        _player.Restart(TimeSpan.FromHours(3));

        var cycle = Assert.Single(_player.Production.GetCycles());
        Assert.Equal((planet.UID, 1800, 1200), (cycle.UID, cycle.Seconds, cycle.Yield[ResourceTypeEnum.Hydrogen]));
        Assert.InRange(Game.Get<TimeManager>().RequestCurrentDuration(planet.UID, CompletedActionTypeEnum.PlanetProduction), 1200, 1230);
    }

    [Fact]
    public void Planets_circle_while_the_free_place_waits()
    {
        var planet = _player.Build();
        var (before, free) = (_player.PlaceOf(planet.UID), _player.PlaceOf(_player.Slot!.UID));
        Game.Play(2);
        Assert.Equal(12, Vector3.Distance(before, _player.PlaceOf(planet.UID)), 0.2);
        Assert.Equal(free, _player.PlaceOf(_player.Slot!.UID));
    }

    [Fact]
    public void A_player_who_dies_beside_a_planet_comes_back_over_the_middle_of_the_sector()
    {
        _player.FlyTo(_player.PlaceOf(_player.Build().UID));
        Game.Play(3);
        Game.Fire(new ChangePlayerHealthSignal { HealthValue = -1000 });
        Game.Play(2);
        Game.Fire(new PlayerRespawnSignal());
        Game.Play(3);
        Assert.Equal(0, Game.Get<CameraModel>().InvokeCameraFollowPositionRequested()!.Value.Length(), 1f);
    }

    [Fact]
    public void Near_a_planet_the_camera_comes_closer_and_rides_along_until_the_player_steers()
    {
        var planet = _player.Build();
        var distance = Game.Get<CameraManager>().CameraDistance;
        _player.FlyTo(_player.PlaceOf(planet.UID));
        Game.Play(3);
        Assert.Equal(distance - 160, Game.Get<CameraManager>().CameraDistance);
        Assert.InRange(DistanceFrom(planet), 0, 5);

        Game.Fire(new OnStartFollowPlanetSignal());
        Game.Play(3);
        Assert.InRange(DistanceFrom(planet), 12, 30);

        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Assert.Null(Game.Get<PlanetMediator>().GetCurrentPlanetPosition(planet.UID));
        Assert.Equal(2000, Game.Get<CameraManager>().CameraDistance);
    }

    [Fact]
    public void All_around_the_star_the_player_is_seen_beside_it_or_before_it()
    {
        var planet = _player.Finish();
        _player.FlyTo(_player.PlaceOf(planet.UID));
        Game.Play(3);
        var asides = Game.Listen<ModifyPlayerCharacterMonoMovement>();
        Game.Play(300);
        var ahead = asides.Select(static aside => aside.MovementOffset!.Value).Select(static aside => Vector3.Dot(aside, new Vector3(1, 0, 1))).ToArray();
        Assert.InRange(ahead.Max(), -0.01f, 0.01f);
        Assert.InRange(ahead.Min(), -200, -20);
    }

    [Fact]
    public void A_planet_also_takes_along_a_player_whom_the_signpost_has_led_there()
    {
        var planet = _player.Finish();
        Game.Do(() => Game.Get<CameraModel>().InvokeFly(_player.PlaceOf(planet.UID)));
        Game.Play(30);
        Assert.InRange(DistanceFrom(planet), 0, 5);

        Game.Do(() => Game.Get<CameraModel>().InvokeFly(_player.PlaceOf(_player.Slot!.UID)));
        Game.Play(10);
        Assert.InRange(Vector3.Distance(_player.PlaceOf(_player.Slot!.UID), Game.Get<PlayerManager>().GetPlayerPosition()!.Value.Flat()), 0, 5);
    }

    [Theory]
    [InlineData(0.15, false)]
    [InlineData(0.5, true)]
    public void Steering_away_leaves_the_planet_but_a_tap_does_not(double seconds, bool leaves)
    {
        var planet = _player.Finish();
        _player.FlyTo(_player.PlaceOf(planet.UID));
        Game.Play(3);
        var camera = Game.Get<CameraModel>();
        Game.Fire(new OnStartFollowPlanetSignal());
        for (var tick = 0; tick < seconds * GameTime.TicksPerSecond; tick++)
        {
            Game.Do(() => camera.InvokeJoystickMovePerformed(new Vector2(0, CameraModel.FullStick)));
            Game.Tick();
        }

        Game.Do(camera.InvokeJoystickCanceled);
        Game.Play(1.5);
        var aside = DistanceFrom(planet);
        Assert.Equal(leaves, aside > 35);
        Game.Play(20);
        Assert.Equal(aside, DistanceFrom(planet), 3f); // The planet doesn't drift away from the player.
    }

    /// <summary>In a solar system with several planets the camera is far away, and everything seems to be closer together.</summary>
    [Fact]
    public void A_player_who_stops_against_a_planet_comes_to_it_unless_they_have_just_left_it()
    {
        for (var i = 0; i < 2; i++) _player.Finish();
        var planet = _player.Finish();
        _player.Enter();
        var before = new Vector3(-75, 0, -75);
        Stop();
        Assert.InRange(DistanceFrom(planet), 0, 5);
        Stop();
        Assert.InRange(DistanceFrom(planet), 50, 150);

        void Stop()
        {
            Game.Do(() => Game.Get<CameraModel>().InvokeFly(_player.PlaceOf(planet.UID) + before, isOwnWay: true));
            Game.Play(5);
        }
    }

    [Fact]
    public void The_player_stays_at_a_planet_while_they_read_its_window_listen_to_the_guide_or_look_at_capsules()
    {
        var planet = _player.Finish();
        _player.FlyTo(_player.PlaceOf(planet.UID));
        Game.Play(1);
        _player.Open(new PlanetProductionWindowSignal { UID = planet.UID });
        Game.Play(60);
        Assert.InRange(DistanceFrom(planet), 0, 5);
        Game.Fire(new CloseAllWindowsSignal());
        Game.Fire(new DialogueSignal { DialogueType = DialogueTypeEnum.ExpeditionTutorialDialogue });
        Game.Play(60);
        Assert.InRange(DistanceFrom(planet), 0, 5);
        Game.Fire(new SchrodingerCapsuleSceneSignal { State = true });
        Game.Play(60);
        Game.Fire(new SchrodingerCapsuleSceneSignal { State = false });
        Game.Play(1);
        Assert.InRange(DistanceFrom(planet), 0, 5);
    }

    [Fact]
    public void A_star_whose_first_planet_is_being_built_says_how_long_that_takes()
    {
        _player.Build();
        var window = _player.Open(new SolarSystemProductionWindowSignal { UID = PlayerAtRemnant.Star });
        Assert.StartsWith("Ferrum Core is done in ", window.Find<Label>("Nothing").Text, StringComparison.Ordinal);
    }

    [Fact]
    public void A_planet_that_is_near_on_arrival_takes_the_player_along_at_once()
    {
        var planet = _player.Finish();
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = PlayerAtRemnant.Star });
        Game.Play(0.7);
        var arrival = Game.Get<SolarSystemController>().GetDataFromSave(PlayerAtRemnant.Star)!.Position + SolarSystemController.Beside;
        var world = Game.Get<World>();
        foreach (var entity in world.Query<PlanetComponentData, Transform>().InOrder())
        {
            if (world.Get<PlanetComponentData>(entity).Planet == planet) world.Jump(entity, new Transform(arrival));
        }

        Game.Play(3);
        Assert.Equal(planet.UID, Game.Get<PlayerFollowPlanetSystem>().PlanetUID);
        Assert.InRange(DistanceFrom(planet), 0, 5);
    }

    [Fact]
    public void A_click_on_what_is_left_of_a_star_takes_the_player_away_from_its_first_planet()
    {
        var planet = _player.Finish();
        _player.FlyTo(_player.PlaceOf(planet.UID));
        Game.Play(2);
        Assert.Equal(planet.UID, Game.Get<PlayerFollowPlanetSystem>().PlanetUID);
        var star = Game.Get<StarMediator>().GetDataFromSave(PlayerAtRemnant.Star)!.StarPosition;
        Game.Fire(new PlaceClickSignal(star + new Vector3(10, 0, 20), IsGround: true));
        Game.Play(5);
        Assert.Equal("", Game.Get<PlayerFollowPlanetSystem>().PlanetUID);
        Assert.InRange(Vector3.Distance(star, Game.Get<PlayerManager>().GetPlayerPosition()!.Value.Flat()), 90, 110);
    }

    [Fact]
    public void A_free_orbit_that_the_player_has_not_been_shown_is_shown_when_they_come_back()
    {
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Game.Do(() => Game.Get<TutorialManager>().RemoveElementFromSave(TutorialTypeEnum.ShowPlanetTutorial));
        var lessons = Game.Listen<TutorialSignal>();
        Game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        _player.Enter();
        Game.Play(1);
        Assert.Equal(TutorialTypeEnum.ShowPlanetTutorial, Assert.Single(lessons).TutorialTypeToPlay);
    }

    private float DistanceFrom(PlanetData planet) =>
        Vector3.Distance(_player.PlaceOf(planet.UID), Game.Get<CameraModel>().InvokeCameraFollowPositionRequested()!.Value);
}
