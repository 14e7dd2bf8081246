/*
 * Plays through the life of planets around a dead star: building on free orbits, producing during
 * an absence, circling, being followed by the camera and leading to windows from their card. A
 * PlayerAtRemnant sets up the game, and the tests change it through its helpers, signals or direct
 * input, then let game time pass before they look at managers and positions. The free place for
 * the next planet is itself a saved planet with IsSlot set. Building turns that same object into
 * the planet, so a slot read before a build and the planet after it share one UID.
 */
namespace Quenvell.Tests;

public sealed class PlanetTest : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test, so no test sees planets that
    /// another one has built.
    /// </summary>
    private readonly PlayerAtRemnant _player = new();

    private PlayedGame Game => _player.Game;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void Each_planet_opens_the_next_orbit_until_there_are_no_more()
    {
        for (var orbit = 0; orbit < 3; orbit++)
        {
            // The slot's orbit equals the number of planets built so far: 0 before the first
            // build, 2 before the third. The third build leaves no slot, which is why the null
            // check comes after the loop.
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
        // Build only begins the construction, so there is no production cycle yet. The planet has
        // to be finished during the three hours that Restart lets pass.
        var planet = _player.Build(StructureTypeEnum.PlanetGas1, 1);
        Assert.Empty(_player.Production.GetCycles());
        _player.Restart(TimeSpan.FromHours(3));

        var cycle = Assert.Single(_player.Production.GetCycles());
        Assert.Equal((planet.UID, 1800), (cycle.UID, cycle.Seconds));
        // Restart also enters the system again and plays a few seconds there. The range of 30
        // seconds leaves room for that.
        Assert.InRange(Game.Get<TimeManager>().RequestCurrentDuration(planet.UID, CompletedActionTypeEnum.PlanetProduction), 1200, 1230);
    }

    [Fact]
    public void Planets_circle_while_the_free_place_waits()
    {
        var planet = _player.Build();
        // After the build, Slot is another object than planet, namely the next free orbit. Both
        // places are taken before time passes.
        var (before, free) = (_player.PlaceOf(planet.UID), _player.PlaceOf(_player.Slot!.UID));
        Game.Play(2);
        // This is the straight distance between two places on the orbit, about 6 units for each of
        // the two seconds, with a tolerance of 0.2.
        Assert.Equal(12, Vector3.Distance(before, _player.PlaceOf(planet.UID)), 0.2);
        Assert.Equal(free, _player.PlaceOf(_player.Slot!.UID));
    }

    [Fact]
    public void The_labels_of_planets_appear_with_the_planets_also_on_the_second_visit()
    {
        var labels = Game.Make<Widget>("Planets/PlanetLabels.xml");
        _player.Build();
        Assert.Equal([true, true], Seen());
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = PlayerAtRemnant.Star });
        // No time is played between the signal and this check, so it sees the labels at the very
        // start of the second visit: both are active, but neither has a point.
        Assert.Equal([false, false], Seen());

        // Takes the active pins only, one for the planet and one for the free orbit after it. The
        // query runs anew at each call, so it tells the present state.
        IEnumerable<bool> Seen() => labels.GetAllInChildren<Pin>().Where(static pin => pin.Object.ActiveInTree).Select(static pin => pin.Point is not null);
    }

    [Fact]
    public void Near_a_planet_the_camera_comes_closer_and_rides_along_until_the_player_steers()
    {
        var planet = _player.Build();
        // Taken before the flight, because it is compared twice: near the planet the distance is
        // 160 less, and after steering away it is the same again.
        var distance = Game.Get<CameraManager>().CameraDistance;
        _player.FlyTo(_player.PlaceOf(planet.UID));
        Game.Play(3);
        Assert.Equal(distance - 160, Game.Get<CameraManager>().CameraDistance);
        // The planet moves on during these 20 seconds, so a camera that had merely stopped at its
        // first place would be left behind.
        Game.Play(20);
        Assert.InRange(DistanceFrom(planet), 0, 5);

        Game.Fire(new OnStartFollowPlanetSignal());
        for (var tick = 0; tick < 2 * GameTime.TicksPerSecond; tick++)
        {
            // The stick is pushed again before each tick for two seconds, and released only after
            // the loop.
            Game.Do(() => Game.Get<CameraModel>().InvokeJoystickMovePerformed(new Vector2(0, CameraModel.FullStick)));
            Game.Tick();
        }

        Game.Do(Game.Get<CameraModel>().InvokeJoystickCanceled);
        Game.Play(3);
        Assert.Equal((distance, ""), (Game.Get<CameraManager>().CameraDistance, Game.Get<PlayerFollowPlanetSystem>().PlanetUID));
    }

    [Fact]
    public void The_innermost_planet_of_the_smallest_remnant_passes_the_resting_pilot()
    {
        using var player = new PlayerAtRemnant(StructureTypeEnum.NeutronStar);
        player.Build();
        player.Enter();
        var world = player.Game.Get<World>();
        var star = player.Game.Get<StarMediator>().GetDataFromSave(PlayerAtRemnant.Star)!.StarPosition;
        foreach (var planet in world.Query<PlanetComponentData, Transform>().InOrder())
        {
            // Puts the finished or growing planet, but not the free slot, where the pilot rests,
            // so that the two surely meet. The following second must still not make the camera
            // follow it.
            if (!world.Get<PlanetComponentData>(planet).IsSlot) world.Get<Transform>(planet).Position = star + (world.FindPlayerPlace()!.Value - star).Flat();
        }

        player.Game.Play(1);
        Assert.Equal("", player.Game.Get<PlayerFollowPlanetSystem>().PlanetUID);
    }

    [Fact]
    public void The_card_leads_from_a_free_orbit_to_its_design_and_later_to_settlers()
    {
        Game.Load(SceneTypeEnum.UI);
        var planet = _player.Slot!;
        _player.FlyTo(_player.PlaceOf(planet.UID));
        AssertOpens("ConfigurationState", WindowTypeEnum.PlanetTypeSelectionWindow);
        // Finish builds on the current slot, which is still the planet flown to above, so the same
        // card now offers the buttons of a finished planet.
        _player.Finish();
        AssertOpens("ButtonProduction", WindowTypeEnum.PlanetProductionWindow);
        AssertOpens("ButtonCivilization", WindowTypeEnum.CivilizationConfiguration);

        void AssertOpens(string button, WindowTypeEnum window)
        {
            Game.Play(2);
            _player.Press(Game.Scene(SceneTypeEnum.UI).Find<Widget>("PlanetBillboard").Find<Widget>(button));
            Assert.True(Game.FindWindow(window).IsOpen);
            // Closing the windows lets the next call start without the window that this one has
            // opened.
            Game.Fire(new CloseAllWindowsSignal());
        }
    }

    private float DistanceFrom(PlanetData planet) =>
        Vector3.Distance(_player.PlaceOf(planet.UID), Game.Get<CameraModel>().InvokeCameraFollowPositionRequested()!.Value);
}
