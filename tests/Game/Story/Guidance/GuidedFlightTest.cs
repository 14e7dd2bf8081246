/*
 * Covers the flights that the game steers for the player: what starts them, what ends them, and
 * what happens on the way and at the goal. The tests set up a world or a solar system, start a
 * flight through a button, a camera call or GuidedFlight, and then play on for a while before they
 * look at place, load and structures. The order matters: resources, windows and completed missions
 * are set before the flight begins, because they decide where it leads and whether it pays.
 */
using static Quenvell.Tests.BegunStory;

namespace Quenvell.Tests;

public sealed class GuidedFlightTest
{
    [Fact]
    public void During_a_guided_flight_the_player_gathers_nothing_until_it_ends()
    {
        using var player = new PlayerInWorld(NewGame([]));
        var game = player.Game;
        var storage = player.Game.Get<PlayerStorageManager>();
        var camera = player.Game.Get<CameraModel>();
        // Three ways for a flight to end: enough time to arrive, a move of the joystick, and a
        // request to fly elsewhere. They run in one world, one after the other, so each has to
        // leave the player free for the next flight.
        Action[] ends =
        [
            () => game.Play(10),
            () => game.Do(() => camera.InvokeJoystickMovePerformed(Vector2.UnitX)),
            () => game.Do(() => camera.InvokeFly(Vector3.UnitZ)),
        ];
        foreach (var (i, end) in ends.Index())
        {
            // The goals alternate so that a new flight does not aim at the goal of the one before:
            // 150 for i = 0, the origin for i = 1, and 150 again for i = 2.
            game.Do(() => game.Get<FlightWithRoom>().Begin(new Vector3(i % 2 == 0 ? 150 : 0, 0, 0)));
            Assert.True(storage.BlockResourceGameInteractions);
            end();
            Assert.False(storage.BlockResourceGameInteractions);
        }
    }

    [Fact]
    public void A_request_for_the_way_ends_when_its_mission_is_complete()
    {
        using var game = Begin([QuestTypeEnum.quest_halvik_vantor_six_number]);
        var way = game.Get<GuidedWay>();
        way.Ask();
        Assert.True(way.IsAskedFor);
        // The mission is marked as complete without any flight or time played, so the request has
        // to end through the state of the mission and not through an arrival.
        game.Get<QuestMediator>().GetMissionByType(game.Get<NextWork>().Subject.Mission)!.IsCompleted = true;
        Assert.False(way.IsAskedFor);
    }

    [Fact]
    public void A_press_on_the_storage_takes_the_player_home_with_their_load()
    {
        using var player = new PlayerInWorld(NewGame([]));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        player.FlyTo(new Vector3(120, 0, 0));
        game.Carry(ResourceTypeEnum.Electron, 5);
        // An open window is part of the case: the press on the storage bar has to close it as well
        // as start the flight.
        game.Fire(WindowSignal.Open(WindowTypeEnum.UpgradesWindow));
        game.Tick(20);
        game.Press(game.Scene(SceneTypeEnum.UI).Find<Button>("StorageBar"));
        Assert.False(game.Get<WindowsModel>().AreAnyOpen);
        game.Play(6);
        // Home is the origin, so the length of the position is the distance from it.
        Assert.InRange(player.Place.Length(), 0, MissionPlace.SingularityRadius);
        Assert.Equal(5, game.Owned(ResourceTypeEnum.Electron));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Once_space_is_open_players_who_are_led_home_with_their_load_fly_on_to_their_goal_unless_they_steer(bool steers)
    {
        using var player = new PlayerInWorld(NewGame([QuestTypeEnum.quest_halvik_vantor_six_number]));
        var game = player.Game;
        game.Get<QuestManager>().GetMissionByType(StoryMilestones.OpensSpace)!.IsCompleted = true;
        player.FlyTo(new Vector3(120, 0, 0));
        game.FillStorage();
        game.Play(1);
        // Checks the starting point: with a full storage far from home, the goal is only a stop,
        // and there is something to fly on to afterwards.
        Assert.True(game.Goal().IsStop);
        game.Do(() => game.Get<GuidedFlight>().Begin());
        game.PlayUntil(() => game.Get<PlayerStorageManager>().ParticlesInPlayerStorageCount == 0);
        // Steering comes only once the storage is empty. Earlier, it would break off the flight
        // home, and the load would not be delivered.
        if (steers) game.Do(() => game.Get<CameraModel>().InvokeJoystickMovePerformed(Vector2.UnitX));
        var home = player.Place;
        game.Play(8);
        // Flying on has to bring the player more than 30 away from where they unloaded; a player
        // who steered has to stay within that distance, although the stick moved them a little.
        Assert.Equal(!steers, Vector3.Distance(player.Place, home) > 30);
    }

    [Theory]
    [InlineData(true, LayerTypeEnum.Space)]
    [InlineData(false, LayerTypeEnum.Atom)]
    public void From_a_solar_system_the_storage_leads_to_the_nearest_singularity(bool hasBlackHole, LayerTypeEnum home)
    {
        using var player = new PlayerInSpace();
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        // The black hole has to exist before the player enters the star, as it decides the layer
        // of the flight: with it the player ends in Space, without it in Atom. The five electrons
        // have to arrive in both cases.
        if (hasBlackHole) game.Do(() => game.Get<SpaceShortcuts>().MakeBlackHole());
        player.Enter(player.BuildStar());
        game.Play(3);
        game.Carry(ResourceTypeEnum.Electron, 5);
        game.Tick(20);
        game.Press(game.Scene(SceneTypeEnum.UI).Find<Button>("StorageBar"));
        game.Play(15);
        Assert.Equal((home, 5), (game.Get<GameECSViewsManager>().CurrentLayerType, game.Owned(ResourceTypeEnum.Electron)));
    }

    /// <summary>
    /// The rows differ in what holds the payment back. With space open, a site of the mission is
    /// built by one press and another site is not; before space is open, even a site that the
    /// mission does not ask for is paid.
    /// </summary>
    [Theory]
    [InlineData(true, true, true)]
    [InlineData(true, false, false)]
    [InlineData(false, false, true)]
    public void Once_space_is_open_no_press_pays_for_a_site_that_the_mission_does_not_ask_for(bool isSpaceOpen, bool isForMission, bool isPaid)
    {
        using var player = new PlayerInWorld();
        var (game, structures) = (player.Game, player.Game.Get<StructureManager>());
        game.Get<QuestManager>().GetMissionByType(StoryMilestones.OpensSpace)!.IsCompleted = isSpaceOpen;
        const StructureTypeEnum Type = StructureTypeEnum.EntropyStructure;
        game.Do(() => structures.OpenSite(Type));
        // Three times the cost is paid in, so a site that stays unbuilt cannot be explained by a
        // lack of resources.
        foreach (var (resource, cost) in structures.GetStructureResources(Type)) game.Pay(resource, cost * 3);
        var goal = new WayGoal("", "", game.Get<StructureSitesSO>().Sites[Type].Position)
        {
            Site = structures.GetDataFromSave(Type),
            Meanwhile = isForMission ? null : "",
        };
        // One press has to suffice where payment is expected. Where it is not, three presses are
        // made, so that a second or third one at the site does not pay either.
        for (var press = 1; press <= (isPaid ? 1 : 3); press++)
        {
            game.Do(() => game.Get<GuidedFlight>().Begin(goal));
            game.Play(8);
        }

        Assert.Equal(isPaid, structures.IsStructureBuilt(Type));
        // The player is led to the site in all three cases, even if nothing is paid there.
        Assert.InRange(Vector3.Distance(player.Place, goal.Place), 0, 2 * game.Get<StructureSitesSO>().Sites[Type].Radius);
    }

    [Fact]
    public void A_press_on_the_signpost_flies_there_unhurt_until_the_player_arrives_or_steers()
    {
        using var player = new PlayerInWorld();
        var health = player.Game.Get<PlayerHealthManager>();
        var place = new Vector3(60, 0, -40);
        player.Game.Do(() => player.Game.Get<CameraModel>().InvokeFly(place));
        player.Game.Play(0.1);
        // The place is about 72 from the origin, the root of 60² + 40², so a distance between 45
        // and 71 means that the flight has begun but is far from its end.
        Assert.InRange(Vector3.Distance(player.Place, place), 45, 71);
        Hit();
        Assert.True(health.IsFullHealth);
        // The protection ends before the flight does: within 15 of the place a hit counts again,
        // while the player still has some way to go.
        player.Game.PlayUntil(() => Vector3.Distance(player.Place, place) < 15);
        Hit(); // By the atoms of the field that the player has asked for.
        Assert.False(health.IsFullHealth);
        player.Game.Play(4);
        Assert.InRange(Vector3.Distance(player.Place, place), 0, 2);

        player.Game.Do(() => player.Game.Get<CameraModel>().InvokeFly(Vector3.Zero));
        player.Game.Do(() => player.Game.Get<CameraModel>().InvokeJoystickMovePerformed(new Vector2(CameraModel.FullStick, 0)));
        player.Game.Play(4);
        // The stick has cancelled the flight to the origin, so the player is still near the place
        // that they had reached.
        Assert.InRange(Vector3.Distance(player.Place, place), 0, 10);
        // Health is read just before the hit, since the earlier one has already lowered it. The
        // difference is then the 5 of this signal alone.
        var before = health.CurrentPlayerHealth;
        Hit();
        Assert.Equal(before - 5, health.CurrentPlayerHealth);

        void Hit()
        {
            player.Game.Fire(new ParticleDamageSignal(new() { [ResourceTypeEnum.Hydrogen] = 5 }));
            player.Game.Tick(2);
        }
    }

    [Fact]
    public void One_press_builds_what_the_mission_asks_for()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame(
            BegunStory.QuestsBefore(QuestTypeEnum.quest_hadron_collider), MissionIDTypeEnum.Quest011Mission01));
        var (game, structures) = (player.Game, player.Game.Get<StructureManager>());
        game.Load(SceneTypeEnum.UI);
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        game.Show(LayerTypeEnum.Atom);
        game.Do(() => structures.OpenSite(StructureTypeEnum.HadronColliderStructure));
        // Pays exactly the cost, which turns the note on the button into the invitation to fly
        // there. The site is opened first.
        foreach (var (resource, cost) in structures.GetStructureResources(StructureTypeEnum.HadronColliderStructure)) game.Pay(resource, cost);
        game.Play(3);
        var button = game.Scene(SceneTypeEnum.UI).Find("QuestButton")!;
        Assert.Equal("You have enough: fly there", button.Find<Label>("NoteText").Text);
        game.Do(() => game.Get<WorkAtHand>().FindWay()!.Invoke());
        game.Play(10);
        Assert.True(structures.IsStructureBuilt(StructureTypeEnum.HadronColliderStructure));
    }
}
