/*
 * Puts signs of different ranks and real billboards next to the pilot, the HUD, planets and each
 * other, and checks where they end up. FindWay returns a shift and not a place, so the tests apply
 * it with Moved before they compare boxes on the screen. Tests of real billboards take the widget
 * from the UI scene, let game time pass and read its box again. The player, the game and the room
 * come from one PlayerAtRemnant, whose game the constructor must have loaded and played before a
 * box means anything.
 */
namespace Quenvell.Tests;

/// <summary>Everything over the world must leave the player, the HUD and more important signs visible.</summary>
public sealed class SignRoomTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new();

    /// <summary>
    /// xUnit makes a new instance for each test, so they share no world. The player starts 400
    /// units along X from the star, and a second passes before a test reads the screen.
    /// </summary>
    public SignRoomTest()
    {
        Game.Load(SceneTypeEnum.UI);
        _player.FlyTo(Game.Get<StarMediator>().GetDataFromSave(PlayerAtRemnant.Star)!.StarPosition + new Vector3(400, 0, 0));
        Game.Play(1);
    }

    private PlayedGame Game => _player.Game;

    private SignRoom Room => Game.Get<SignRoom>();

    private Box Pilot => Game.Get<PlayerOnScreen>().Body;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void A_sign_steps_beside_the_player_and_stays_on_that_side()
    {
        // The sign is centred on the pilot, so a zero shift can't pass. The upper bound is the
        // pilot's height plus the 40 of the sign, which rules out a sign that runs far away.
        var sign = Box.Around(Pilot.Centre, 160, 40);
        var way = Room.FindWay(sign, SignRank.Signpost);
        Assert.False(Room.IsTaken(sign.Moved(way.X, way.Y), SignRank.Signpost));
        Assert.InRange(way.Length(), 1, Pilot.Height + 40);

        // A sign 40 wide and 400 high gets past the pilot sooner sideways than up or down, and
        // both sides are equally near since it is centred. The last argument, the shift it had
        // before, therefore decides between left and right.
        var (left, right) = (new Vector2(-200, 0), new Vector2(200, 0));
        Assert.True(Room.FindWay(Box.Around(Pilot.Centre, 40, 400), SignRank.Signpost, left).X < 0);
        Assert.True(Room.FindWay(Box.Around(Pilot.Centre, 40, 400), SignRank.Signpost, right).X > 0);
    }

    [Fact]
    public void A_sign_behind_the_hud_or_outside_the_screen_is_moved_to_a_free_place()
    {
        var hud = Game.Get<HudParts>();
        var screen = new Box(default, Game.Get<Stage>().Screen);
        // At x = -300 a sign 160 wide spans -380 to -220, so it starts wholly to the left of the
        // screen and has to come in, not just step off the HUD.
        foreach (var place in new[] { new Vector2(-300, 450), new Vector2(100, 130), new Vector2(1580, 300), new Vector2(800, 2000) })
        {
            var sign = Box.Around(place, 160, 40);
            var way = Room.FindWay(sign, SignRank.Signpost);
            var there = sign.Moved(way.X, way.Y);
            Assert.True(screen.Contains(there), $"{place} {there}");
            Assert.DoesNotContain(hud.Boxes.ToArray(), part => part.Meets(there));
        }
    }


    [Fact]
    public void A_billboard_that_has_gone_out_of_sight_comes_back_though_the_pointer_is_on_it()
    {
        _player.FlyTo(_player.PlaceOf(_player.Slot!.UID));
        Game.Play(1);
        var billboard = (Widget)Game.Scene(SceneTypeEnum.UI).GetAllInChildren<PlanetBillboardDiegeticController>().Single().Object;
        // Y grows downwards on the screen, so Y = 20 is close to its upper edge.
        var pointer = billboard.ScreenBox.Centre with { Y = 20 };
        Game.Host.Give(new InputEvent(InputEventKind.PointerMove, Position: pointer));
        // The shift brings the centre of the billboard up to the pointer, so half of its height
        // must fit into 20 units or it sticks out at the top. Two ticks later it is still out of
        // sight, and within a second it must have come back by itself.
        billboard.Get<Pin>()!.Aside = new Vector2(0, pointer.Y - billboard.ScreenBox.Centre.Y);
        Game.Tick(2);
        Assert.False(IsOnScreen(billboard.ScreenBox));
        Game.Play(1);
        Assert.True(IsOnScreen(billboard.ScreenBox));
    }

    [Fact]
    public void A_town_is_seen_beside_its_billboard()
    {
        var planet = _player.Finish(StructureTypeEnum.PlanetGas1, 1);
        Game.Fire(new CreateCivilizationSignal { UID = planet.UID, ParentUID = planet.ParentUID, CivilizationType = CivilizationTypeEnum.MethanogenicArchaea });
        _player.FlyTo(_player.PlaceOf(planet.UID));
        Game.Play(7); // The welcome is over.
        var billboard = (Widget)Game.Scene(SceneTypeEnum.UI).GetAllInChildren<PlanetBillboardDiegeticController>().Single().Object;
        // The roofs are taken as one point 1.6 radii above the centre of the planet. The billboard
        // may touch other parts of the picture, but not this point.
        var roofs = _player.PlaceOf(planet.UID) + new Vector3(0, 1.6f * _player.Planets.GetCategory(planet)!.Radius, 0);
        Assert.True(billboard is { ActiveInTree: true, Alpha: > 0 });
        Assert.False(billboard.ScreenBox.Contains(Game.Get<Stage>().Main!.View.ToScreen(roofs)));
    }

    [Fact]
    public void A_new_planet_is_seen_beside_its_billboard_that_grows_under_the_pointer()
    {
        var planet = _player.Build();
        _player.FlyTo(_player.PlaceOf(planet.UID));
        Game.Play(3);
        var billboard = (Widget)Game.Scene(SceneTypeEnum.UI).GetAllInChildren<PlanetBillboardDiegeticController>().Single().Object;
        // The height is taken before the pointer comes and the building ends, since the test needs
        // proof that the billboard grew. Growth is what could push it over the planet.
        var height = billboard.ScreenBox.Height;
        Game.Host.Give(new InputEvent(InputEventKind.PointerMove, Position: billboard.ScreenBox.Centre));
        Game.Tick(2);
        Game.Fire(new SpeedUpTimeSignal { Guid = planet.UID, Id = CompletedActionTypeEnum.PlanetBuild });
        Game.Play(1);
        Assert.True(billboard.ScreenBox.Height > height);
        // Looks ten times, two game seconds apart, so a billboard that drifts over the planet
        // later is caught as well as one that starts there.
        for (var i = 0; i < 10; i++)
        {
            AssertIsSeenBeside(billboard, _player.PlaceOf(planet.UID), _player.Planets.GetCategory(planet)!.Radius);
            Game.Play(2);
        }
    }

    [Fact]
    public void The_billboard_of_a_remnant_never_covers_the_remnant()
    {
        var star = Game.Get<StarMediator>().GetDataFromSave(PlayerAtRemnant.Star)!;
        var billboard = Game.Scene(SceneTypeEnum.UI).Find<Widget>("StarBillboard");
        // Looks at the star from four sides, 60 units away along X and Z, because a place that is
        // free from one side may cover the remnant from another.
        foreach (var way in new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ })
        {
            _player.FlyTo(star.StarPosition + 60 * way);
            Game.Play(1);
            AssertIsSeenBeside(billboard, star.StarPosition, Game.Get<StarMediator>().GetSupernovaRemnantConfigurations()[star.SupernovaRemnantType].Radius);
        }
    }

    [Fact]
    public void A_sign_that_shows_a_way_leaves_planets_free()
    {
        var place = _player.PlaceOf(_player.Finish().UID);
        _player.FlyTo(place + new Vector3(150, 0, 0));
        var planet = Game.Get<Stage>().Main!.View.ToScreen(_player.PlaceOf(_player.Planets.GetDataFromSave()[0].UID));
        foreach (var rank in new[] { SignRank.Signpost, SignRank.Name })
        {
            // The sign starts right on the planet, so a shift of zero fails for both ranks. Only
            // the point in the middle of the planet has to be free, not its whole disc.
            var sign = Box.Around(planet, 160, 40);
            var way = Room.FindWay(sign, rank);
            Assert.False(sign.Moved(way.X, way.Y).Contains(planet), $"{rank}");
        }
    }

    [Fact]
    public void A_billboard_stays_in_place_while_the_player_circles_with_a_town_and_changes_sides()
    {
        _player.FlyTo(_player.PlaceOf(_player.Settle().UID));
        Game.Play(25); // The celebration of the new town is over, and the camera is back.
        var billboard = (Widget)Game.Scene(SceneTypeEnum.UI).GetAllInChildren<PlanetBillboardDiegeticController>().Single().Object;
        var aside = billboard.Get<Pin>()!.Aside;
        // Collects -1 while the pilot is left of the middle of the screen and 1 while they are
        // right of it. Two entries at the end show that the pilot changed sides; otherwise the
        // checks in the loop would say little.
        var sides = new HashSet<int>();
        for (var i = 0; i < 60; i++)
        {
            Game.Play(1);
            sides.Add(MathF.Sign(Pilot.Centre.X - Game.Get<Stage>().Screen.X / 2));
            // Compares the shift of the pin and not the box, since the place on the screen may
            // change with the camera while the billboard keeps its shift.
            Assert.Equal(aside, billboard.Get<Pin>()!.Aside);
            Assert.False(Pilot.Meets(billboard.ScreenBox), $"{Pilot} {billboard.ScreenBox}");
        }

        Assert.Equal(2, sides.Count);
    }

    [Fact]
    public void A_billboard_at_a_planet_never_moves_while_it_is_seen_and_comes_back_to_its_place()
    {
        var planet = _player.Finish(StructureTypeEnum.PlanetGas1, 1);
        _player.FlyTo(_player.PlaceOf(planet.UID));
        Game.Play(3);
        var billboard = (Widget)Game.Scene(SceneTypeEnum.UI).GetAllInChildren<PlanetBillboardDiegeticController>().Single().Object;
        Game.Fire(new CreateCivilizationSignal { UID = planet.UID, ParentUID = planet.ParentUID, CivilizationType = CivilizationTypeEnum.MethanogenicArchaea });
        Watch(40); // The camera moves closer to celebrate the new town, and back.
        var place = billboard.ScreenBox.Centre;
        // Following the planet hides the billboard, and the cancelled joystick ends that. The
        // place is noted before, so that the billboard must return to within 10 units of it.
        Game.Fire(new OnStartFollowPlanetSignal());
        Game.Play(0.5);
        Assert.Equal(0, billboard.Alpha);
        Game.Get<CameraModel>().InvokeJoystickCanceled();
        Watch(5);
        Assert.InRange(Vector2.Distance(place, billboard.ScreenBox.Centre), 0, 10);

        // Looks 20 times a second, so 40 seconds make 800 steps, and allows at most 2 units
        // between two steps in which the billboard is seen. While it is hidden the place is null,
        // so it may jump unseen. The last check demands that it is visible at the end, or a
        // billboard that stayed hidden would pass.
        void Watch(int seconds)
        {
            Vector2? before = null;
            for (var i = 0; i < 20 * seconds; i++)
            {
                Game.Play(0.05);
                Vector2? now = billboard is { ActiveInTree: true, Alpha: > 0 } ? billboard.ScreenBox.Centre : null;
                if (before is { } then && now is { } here) Assert.InRange(Vector2.Distance(then, here), 0, 2);
                before = now;
            }

            Assert.NotNull(before);
        }
    }

    [Theory]
    [InlineData(400, 100)]
    [InlineData(500, 260)] // It has to cover a planet.
    public void A_headline_leaves_the_buttons_of_a_billboard_free(int width, int height)
    {
        _player.FlyTo(_player.PlaceOf(_player.Finish().UID));
        Game.Play(3);
        var billboard = (Widget)Game.Scene(SceneTypeEnum.UI).GetAllInChildren<PlanetBillboardDiegeticController>().Single().Object;
        // The headline is centred on the billboard and overlaps it at first, so the shift has to
        // clear the whole box.
        var headline = Box.Around(billboard.ScreenBox.Centre, width, height);
        var way = Room.FindWay(headline, SignRank.Headline);
        Assert.False(headline.Moved(way.X, way.Y).Meets(billboard.ScreenBox));
    }

    [Fact]
    public void Signs_with_a_later_rank_make_room()
    {
        var sign = new Widget { Size = new Vector2(160, 40), Offset = new Vector2(1100, 400) };
        Game.Scene(SceneTypeEnum.UI).Find("LeftMenu")!.Add(sign);
        Room.Add(sign, SignRank.Signpost);
        Game.Tick(2);
        // The same place is free for a billboard but taken for a name: a sign blocks ranks that
        // come after its own and not those before it.
        Assert.Equal((false, true), (Room.IsTaken(sign.ScreenBox, SignRank.Billboard), Room.IsTaken(sign.ScreenBox, SignRank.Name)));
        // The sign stays in the room's list, but an inactive one must stop taking room after a
        // tick.
        sign.Active = false;
        Game.Tick();
        Assert.False(Room.IsTaken(sign.ScreenBox, SignRank.Name));
    }

    /// <summary>
    /// The free area of the HUD counts here, not the whole screen, so a box behind a part of the
    /// HUD is not on screen either.
    /// </summary>
    private bool IsOnScreen(in Box box) => WayAround.IsInside(Game.Get<HudParts>().FreeArea, box);

    /// <summary>
    /// Projects the centre of the body and a point one radius above it in the direction of the
    /// view. With the centre at Y = 450 and the top at 400, the body is taken as a square of 100 by
    /// 100. The square also covers the corners around the disc, so the check is a little stricter
    /// than the picture.
    /// </summary>
    private void AssertIsSeenBeside(Widget billboard, Vector3 place, float radius)
    {
        var view = Game.Get<Stage>().Main!.View;
        var (middle, top) = (view.ToScreen(place), view.ToScreen(place + view.Up * radius));
        var ball = Box.Around(middle, 2 * (middle.Y - top.Y), 2 * (middle.Y - top.Y));
        Assert.True(billboard is { ActiveInTree: true, Alpha: > 0 });
        Assert.False(ball.Meets(billboard.ScreenBox), $"{ball} {billboard.ScreenBox}");
    }
}
