/*
 * Clicks into the world with a ray and checks where the player flies, whether a window opens and
 * which place is highlighted. The tests hand the ray to InputAdapter.SelectObject, let the game
 * run for a while and compare the player, or the flight goal, with the place clicked. Each test
 * builds its own world, and the player starts away from the goal, so that arriving there shows the
 * click worked.
 */
namespace Quenvell.Tests;

public sealed class ClickFlightTest
{
    /// <summary>
    /// An empty graviton opens its window, and the player stays. Without a graviton, with 5 quarks
    /// to fetch, or while the buttons are held for placing, the click leads to the field instead.
    /// </summary>
    [Theory]
    [InlineData(false, 0, false, false)]
    [InlineData(true, 0, false, true)]
    [InlineData(true, 0, true, false)]
    [InlineData(true, 5, false, false)]
    public void A_click_on_a_field_leads_there_unless_its_graviton_has_only_its_window_to_show(bool hasGraviton, int held, bool isPlacing, bool opensWindow)
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        var field = world.Field(HotSpotFieldTypeEnum.Gravity);
        if (hasGraviton) game.PutGraviton(field);
        if (held > 0) game.Get<GravitonManager>().GravitonDataList[0].ResourcesInStorage[ResourceTypeEnum.Quark] = held;
        // Two radii away is outside the 2 that IsThere allows, which the check before the click
        // confirms.
        world.FlyTo(field.Place + new Vector3(field.Radius * 2, 0, 0));
        var opened = game.Listen<GravitonOpenWindowSignal>();
        if (isPlacing) game.Get<PlayerHolds>().Take("placing", PlayerHoldEnum.Buttons);
        Assert.False(IsThere());

        game.Do(() => game.Get<InputAdapter>().SelectObject(new Ray(field.Place + new Vector3(0, 100, 0), -Vector3.UnitY)));
        game.Play(3);
        Assert.Equal((!opensWindow, opensWindow), (IsThere(), opened.Count > 0));

        // Throws when there is no player, so a missing one cannot pass for one that is still far
        // away.
        bool IsThere() => Vector3.Distance(game.Get<PlayerManager>().GetPlayerPosition()!.Value.Flat(), field.Place) < 2;
    }

    /// <summary>
    /// The height of 11 aims at the upper part of the structure, and 40 aside misses all three
    /// goals.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(0, 11, true)]
    [InlineData(40, 0, false)]
    public void A_click_on_what_the_player_uses_leads_there(float aside, float height, bool isMet)
    {
        using var player = new PlayerInWorld();
        var game = player.Game;
        game.Build(StructureTypeEnum.EntropyStructure);
        var site = game.Get<StructureSitesSO>().Sites[StructureTypeEnum.EntropyStructure].Position;
        var jetpack = new Vector3(90, 0, 90);
        // A pick-up made by hand with a circle of 24, so a click 40 aside falls outside it.
        player.World.Create(
            new Transform(jetpack), new ProximityCircle(24, (uint)CollisionLayerEnum.Interactable), default(BonusEquipmentPickUpItemComponentData));
        foreach (var (place, before) in ((Vector3, float)[])[(site, 12.6f), (Vector3.Zero, 0), (jetpack, 13.2f)]) // The pilot must not cover what is there.
        {
            player.FlyTo(place + new Vector3(60, 0, 0));
            // The height is used for the structure alone; the other two are clicked at the ground.
            var aim = place + new Vector3(0, place == site ? height : 0, aside);
            // The direction is the reverse of the offset, so the slanted ray goes exactly through
            // aim.
            game.Do(() => game.Get<InputAdapter>().SelectObject(new Ray(aim + new Vector3(-50, 60, -50), Vector3.Normalize(new Vector3(50, -60, 50)))));
            game.Play(3);
            // The player stops short of the goal by the distance given for it. After a miss they
            // are still about 60 away.
            Assert.Equal(isMet, Vector3.Distance(player.Place.Flat(), place - CameraGround.Ahead * before) < 5);
        }
    }

    [Fact]
    public void A_click_leads_the_player_through_space_as_well()
    {
        using var player = new PlayerInSpace();
        var place = new Vector3(1500, 0, 900);
        player.Game.Do(() => player.Game.Get<InputAdapter>().SelectObject(new Ray(place + new Vector3(0, 1000, 0), -Vector3.UnitY)));
        player.Game.Tick(5);
        // The ray meets the ground at exactly this place. The goal is compared instead of the
        // player, who cannot have arrived after 5 ticks.
        Assert.Equal(place, player.Game.Get<CameraModel>().InvokeFlightGoal());
    }

    [Fact]
    public void The_goal_of_a_click_is_highlighted_until_the_player_steers()
    {
        using var player = new PlayerInWorld();
        var game = player.Game;
        player.FlyTo(new Vector3(60, 0, 0));
        var light = game.Make<PointedPlaceView>("Picking/PointedPlace.xml");
        Assert.Null(light.Place);
        // Moves the pointer to where the camera shows the origin, so the test does not depend on
        // the size of the screen.
        game.Host.Give(new InputEvent(InputEventKind.PointerMove, Position: game.Get<Stage>().Main!.View.ToScreen(Vector3.Zero)));
        game.Tick(5);
        Assert.Equal(Vector3.Zero, light.Place);
        // Steering by hand gives up the goal, and the highlight has to go although the pointer has
        // not moved.
        game.Do(() => game.Get<CameraModel>().InvokeJoystickMovePerformed(Vector2.One));
        game.Tick(5);
        Assert.Null(light.Place);
    }
}
