/*
 * Zooms far out over space and checks what the player can see, point at and reach from there:
 * sights, regions, star sites and the names of stars. Most scenes go the same way: place the
 * player, change the height with Turn, project a place onto the screen, give the pointer that
 * position and play on. ShowStars prepares the tests about names with two stars and their labels
 * over the sector. Screen positions hold only for the present view, so they are worked out after
 * the last turn or flight.
 */
namespace Quenvell.Tests;

/// <summary>From far away the player sees all of the universe, and can choose in it where to fly.</summary>
public sealed class FarMapTest
{
    /// <summary>
    /// The place of the first star. ShowStars gives the structure of that star this position, and
    /// the tests point at it or measure from it.
    /// </summary>
    private static readonly Vector3 Home = new(0, 0, 900);

    [Fact]
    public void The_picture_shows_the_whole_universe_and_the_player_still_flies_where_they_point()
    {
        using var player = new PlayerInSpace();
        var game = player.Game;
        // A corner of the universe, about 8,500 units from its middle, so a view that simply
        // centred on the player would fail the next check.
        var edge = new Vector3(6000, 0, -6000);
        player.FlyTo(edge);
        Turn(game, -40);
        var view = game.Get<Stage>().Main!.View;
        // From far away the picture is centred near the middle of the universe instead of on the
        // player.
        Assert.InRange(view.FindMiddle()!.Value.Length(), 0, 1000);
        foreach (var place in (ReadOnlySpan<Vector3>)[edge, -edge, new(6000, 0, 6000), new(-6000, 0, -6000)]) Assert.True(view.Sees(place, 0));

        // The direction must be reckoned from the player at the corner, not from the middle of the
        // picture. A point 3,000 units behind them therefore gives (0, -1), within 0.1 on both
        // axes.
        var below = edge - CameraGround.Ahead * 3000;
        var way = game.Get<HeldFlight>().DirectionTo(view.ToScreen(below), hasMoved: true);
        Assert.Equal((0, -1), (way.X, way.Y), (one, other) => Math.Abs(one.Item1 - other.Item1) < 0.1f && Math.Abs(one.Item2 - other.Item2) < 0.1f);

        Turn(game, 40);
        // Back near the ground, the view is centred on the player again, who has not moved from
        // the corner.
        Assert.InRange(Vector3.Distance(game.Get<Stage>().Main!.View.FindMiddle()!.Value, edge), 0, 100);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_click_on_a_sight_or_a_region_leads_there_and_the_camera_comes_closer(bool isRegion)
    {
        using var player = new PlayerInSpace();
        var game = player.Game;
        player.FlyTo(new Vector3(5000, 0, 0));
        Turn(game, -40);
        var sight = game.Get<WondersSO>().Layers[LayerTypeEnum.Space][0];
        // A region is flown to directly, whereas a sight has a goal of its own above it. The
        // pointer is aimed at the place in both cases.
        var (place, goal) = isRegion ? (player.Region.WorldPosition, player.Region.WorldPosition) : (sight.Place, Wonder.AboveOf(sight.Place));
        var point = game.Get<Stage>().Main!.View.ToScreen(place);
        game.Host.Give(new InputEvent(InputEventKind.PointerMove, Position: point));
        // The pointer rests on the target for two ticks before the click, and the goal is read two
        // ticks after it, while the flight is still under way.
        game.Tick(2);
        game.Do(() => game.Get<GameInputController>().SelectObject(point));
        game.Tick(2);
        Assert.Equal(goal, game.Get<CameraModel>().InvokeFlightGoal());
        game.Play(4);
        Assert.False(game.Get<CameraManager>().IsFarAway);
    }

    [Fact]
    public void A_click_on_a_distant_star_site_leads_there_and_lights_the_star()
    {
        using var player = new PlayerInSpace();
        var game = player.Game;
        player.FlyTo(new Vector3(5000, 0, 0));
        // Sites exist once the region is configured, and the resources are paid in before the
        // flight so that the player has them on arrival.
        player.Configure(player.Region);
        game.Pay(ResourceTypeEnum.Hydrogen, 1000);
        game.Pay(ResourceTypeEnum.Helium, 1000);
        var site = player.Sites[0];
        var label = game.Make<SceneObject>("SolarSystems/SimplifiedSolarSystemDiegetic.xml").Get<SimplifiedSolarSystemDiegeticController>()!;
        label.InitDiegetic(site);
        Turn(game, -40);
        Assert.True(label.TryReach());
        // Long enough for the flight and for the star to be lit on arrival, with no further input.
        game.Play(14);
        Assert.True(site.IsBuilt);
        Assert.False(label.TryReach()); // The camera has come closer.
    }

    [Fact]
    public void The_sign_of_a_wish_stays_while_another_star_is_named_there()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        player.Settle();
        game.Pay(ResourceTypeEnum.Iron, 1_000_000);
        // Only 180 units away, so near that the name of one star gets in the way of the other's
        // label.
        var neighbour = Home + 180 * CameraGround.Right;
        var labels = ShowStars(player, neighbour);
        player.FlyTo(Home - 500 * CameraGround.Ahead);
        var label = labels.GetInChildren<SimplifiedSolarSystemDiegeticController>()!;
        // With the pointer in the corner of the screen the name shows and the sign does not. Over
        // the neighbour it is the other way round, so the wish is never lost from view in these
        // two cases.
        Assert.Equal((1, 0), Point(default));
        Assert.Equal((0, 1), Point(game.Get<Stage>().Main!.View.ToScreen(neighbour)));

        (float Name, float Sign) Point(Vector2 at)
        {
            game.Host.Give(new InputEvent(InputEventKind.PointerMove, Position: at));
            // A second gives the two alpha values time to reach their ends, 0 or 1, which are
            // compared exactly.
            game.Play(1);
            return (label.Object.Find<Widget>("Texts").Alpha, label.Object.Find<Widget>("WishSign").Alpha);
        }
    }

    [Fact]
    public void The_name_of_a_star_tells_more_under_the_pointer_such_as_when_its_planet_is_done()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        player.Build();
        var label = ShowStars(player, Home + 1400 * CameraGround.Right).GetInChildren<SimplifiedSolarSystemDiegeticController>()!;
        player.FlyTo(Home - 4000 * CameraGround.Ahead);
        Turn(game, -40);
        // The calls run from left to right: first the pointer is away from the star, then over it.
        // Only the second tells the time.
        Assert.Equal((false, true), (TellsTime(default), TellsTime(game.Get<Stage>().Main!.View.ToScreen(Home))));

        bool TellsTime(Vector2 at)
        {
            game.Host.Give(new InputEvent(InputEventKind.PointerMove, Position: at));
            game.Play(1);
            return label.Object.Find<Widget>("Time").IsVisible;
        }
    }

    [Fact]
    public void The_name_of_a_star_says_that_the_player_is_led_there()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        ShowStars(player, Home + 1400 * CameraGround.Right);
        player.FlyTo(Home - 4000 * CameraGround.Ahead);
        Turn(game, -40);
        // A goal at a place without a star gives no named goal, although its UID is the same. The
        // place decides, not the UID.
        Assert.Equal((null, Home), (FindGoal(new Vector3(900, 0, 0)), FindGoal(Home)));

        Vector3? FindGoal(Vector3 place)
        {
            var goal = new WayGoal("Star core", "star", place);
            // The lead is renewed before each of three ticks, so that the names have had time to
            // take it up.
            for (var i = 0; i < 3; i++)
            {
                game.Do(() => game.Get<GuidedWay>().LeadTo(goal));
                game.Tick();
            }

            return game.Get<StarNames>().Goal;
        }
    }

    [Fact]
    public void Names_stay_where_they_are_and_the_pilot_leaves_them_free()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        var labels = ShowStars(player, Home + 1400 * CameraGround.Right);
        player.FlyTo(Home - 4000 * CameraGround.Ahead);
        Turn(game, -40);
        // An array of boxes taken now, which the later state is compared with. Equal boxes mean
        // that no name has moved, appeared or vanished.
        var names = FindNames();
        Assert.Equal(2, names.Length);
        // Brings the pilot in among the names, where they could overlap. The pilot has to give
        // way, since the names must keep their boxes.
        player.FlyTo(Home + 300 * CameraGround.Right);
        game.Play(2);
        Assert.Equal(names, FindNames());
        Assert.DoesNotContain(names, name => name.Meets(game.Get<PlayerOnScreen>().Body));

        Box[] FindNames() =>
            [.. labels.GetAllInChildren<SimplifiedSolarSystemDiegeticController>().Where(static label => label.IsReadable).Select(static label => label.Texts)];
    }

    [Fact]
    public void The_name_of_a_black_hole_that_can_grow_stays_while_the_pilot_is_there()
    {
        using var player = new PlayerInSpace();
        var game = player.Game;
        var place = new Vector3(5303, 0, 5303);
        game.Get<BlackHoleMediator>().GetDataFromSave()
            .Add(new BlackHoleData { UID = "hole", ParentUID = "GalaxySector0", WorldPosition = place, Progress = 5 });
        // Shares its UID with the black hole, which ties the two together. Both are in the save
        // before the labels are made.
        game.Get<StarburstRegionManager>().GetDataFromSave().Add(new StarburstRegionData
        {
            UID = "hole",
            ParentUID = "GalaxySector0",
            Area = 1,
            WorldPosition = place,
            StarburstRegionState = StarburstRegionStateEnum.ConfigurationDone,
        });
        var labels = game.Make<SceneObject>("StarburstRegions/StarburstRegionDiegetics.xml");
        Turn(game, -40);
        var label = labels.GetAllInChildren<ClearOfHud>().Single(static label => label.Object.Find<Label>("Name").Text.Contains("can grow"));
        var name = ((Widget)label.Object).ScreenBox;
        // Casts a ray through the middle of the name down to the ground and flies to that point,
        // so that the pilot would cover the name if nothing made room.
        player.FlyTo(game.Get<Stage>().Main!.View.Ray(name.Centre).AtHeight(0)!.Value);
        game.Play(2);
        Assert.Equal((1, false), (((Widget)label.Object).Alpha, name.Meets(game.Get<PlayerOnScreen>().Body)));
    }

    [Fact]
    public void The_wheel_works_while_the_pointer_is_over_a_name()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        var labels = ShowStars(player, Home + 1400 * CameraGround.Right);
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        // Only a few notches, so that there is still height to gain when the wheel is turned
        // below.
        Turn(game, -6);
        var name = labels.GetAllInChildren<SimplifiedSolarSystemDiegeticController>().First(static label => label.IsReadable).Texts.Centre;
        var before = game.Get<Stage>().Main!.View.Position.Y;
        game.Host.Give(new InputEvent(InputEventKind.PointerMove, Position: name));
        game.Play(0.1);
        // Makes sure that the name really takes the pointer. Otherwise the wheel would work for
        // the simple reason that nothing is in its way.
        Assert.True(game.Get<CanvasPointer>().TakesPointer(name));
        game.Host.Give(new InputEvent(InputEventKind.Wheel, Amount: new Vector2(0, -3)));
        game.Play(1);
        // A negative wheel amount leads away from the ground, so the height must have grown.
        Assert.True(game.Get<Stage>().Main!.View.Position.Y > before);
    }

    /// <summary>Lets a second star begin to form, and shows the labels of both from the sector.</summary>
    private static SceneObject ShowStars(PlayerAtRemnant player, Vector3 neighbour)
    {
        var game = player.Game;
        game.Get<BlackHoleMediator>().GetDataFromSave().Add(new BlackHoleData { UID = "hole", ParentUID = "GalaxySector0" });
        player.BuildStar("neighbour", neighbour);
        // The labels need a built structure for each star, under the star's own UID.
        foreach (var (uid, place) in (ReadOnlySpan<(string, Vector3)>)[(PlayerAtRemnant.Star, Home), ("neighbour", neighbour)])
        {
            game.Get<StructureManager>().GetDataFromSave().Add(
                new StructureData { UID = uid, StructureType = StructureTypeEnum.StarPopulationIII, WorldPosition = place, IsBuilt = true });
        }

        var labels = game.Make<SceneObject>("SolarSystems/SimplifiedSolarSystemDiegetics.xml");
        // The labels are made first, and then the view changes to the sector, with three seconds
        // to arrive there.
        game.Fire(new BackToGalaxyViewSignal());
        game.Play(3);
        return labels;
    }

    /// <summary>
    /// Negative notches lead away from the ground and positive ones back. The two seconds let the
    /// camera finish its way before anything is measured.
    /// </summary>
    private static void Turn(PlayedGame game, float notches)
    {
        game.Do(() => game.Get<CameraModel>().InvokeScrollZoomPerformed(notches));
        game.Play(2);
    }
}
