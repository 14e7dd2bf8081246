/*
 * Checks the sign on the screen that names the guided goal and takes the player there: when it
 * shows, where it stands and what a press on it does. Most tests start a story at a chosen
 * mission, load the UI scene, bring about a goal through stock, storage or position, and let time
 * play before they read the widgets. Others press the sign, the arrow, the quest button or a layer
 * button, or call GuidedWay.Ask, and then compare where the player ends up. The helpers at the end
 * prepare a full storage or a goal in another layer.
 */
namespace Quenvell.Tests;

public sealed class SignpostTest
{
    [Fact]
    public void The_signpost_disappears_at_the_goal()
    {
        using var game = new ScriptedGame();
        // The sign must first appear, or its absence at the end would prove nothing. The press
        // takes the player to the goal, where it has to vanish.
        game.Play("""
            begin
            learn 60
            until shown Pin within 10
            press Pin
            wait 6
            expect gone Pin
            """);
    }

    [Fact]
    public void The_signpost_stays_visible_beside_an_open_billboard()
    {
        using var world = new FieldsInWorld();
        world.Game.Load(SceneTypeEnum.UI);
        world.FlyTo(world.Field(HotSpotFieldTypeEnum.Gravity).Place);
        world.Game.Play(1);
        // Makes sure that a billboard is really open, since the test would otherwise pass without
        // one.
        Assert.True(world.Game.Get<OpenBillboards>().AreAnyOpen);
        Assert.Equal(1, world.Game.Scene(SceneTypeEnum.UI).Find<Widget>("Signpost").Alpha);
    }

    [Theory]
    [InlineData(-60, 0, false)]
    [InlineData(-100, -150, true)]
    public void The_signpost_does_not_repeat_the_quest_button_right_beside_it(float x, float z, bool isShown)
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest002Mission01));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Pay(ResourceTypeEnum.Quark, 100);
        player.FlyTo(new Vector3(x, 0, z));
        game.Play(2);
        var ui = game.Scene(SceneTypeEnum.UI);
        // The sign and the button must carry the same words here. Only then is the sign a
        // repetition, and only its distance from the button decides whether it shows.
        Assert.Equal(ui.Find("QuestButton")!.Find<Label>("TitleText").Text, game.Get<GuidedWay>().Goal?.SignText);
        Assert.Equal(isShown, ui.Find<Widget>("Signpost").Find("Pin")!.Active);
    }

    [Fact]
    public void The_signpost_lies_on_no_field_other_than_its_goal()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest002Mission01));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        var pin = game.Scene(SceneTypeEnum.UI).Find<Widget>("Signpost").Find<Widget>("Pin");
        var fields = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP);
        // Counts the places where the sign was visible, so that the test can't succeed just
        // because the sign was hidden throughout.
        var seen = 0;
        for (var i = 0; i < 12; i++)
        {
            // Twelve places, 30 degrees apart, on a circle of radius 150. The fourth, for example,
            // is at 90 degrees, which is (0, 0, 150).
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            player.FlyTo(new Vector3(cos, 0, sin) * 150);
            game.Play(3);
            // A sign that is hidden or still fading has no settled place yet.
            if (pin is not { ActiveInTree: true, Alpha: 1 }) continue;
            seen++;
            var view = game.Get<Stage>().Main!.View;
            // The fields lie in the world and the sign on the screen, so each field is projected
            // before the two are compared.
            Assert.DoesNotContain(fields, field => pin.ScreenBox.Contains(view.ToScreen(field.Place)));
        }

        Assert.True(seen > 6, $"{seen}");
    }

    [Fact]
    public void The_signpost_stands_beside_the_arrow_or_nowhere()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([], MissionIDTypeEnum.Quest001Mission01, MissionIDTypeEnum.Quest001Mission02));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        var pin = game.Scene(SceneTypeEnum.UI).Find<Widget>("Signpost").Find<Widget>("Pin");
        var fields = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP)
            .FindAll(static field => field.FieldType == HotSpotFieldTypeEnum.Gravity);
        var seen = 0;
        foreach (var goal in fields.Where(static field => field.Place.Length() < 170))
        {
            // Leaves particles in a single field, so that the guidance has just one field to
            // choose.
            foreach (var field in fields) field.ParticlesRemainToCollect = field == goal ? field.ParticlesCapacity : 0;
            // Flies away and back, so that each round ends with a new arrival at the same place.
            player.FlyTo(new Vector3(300, 0, 300));
            player.FlyTo(Vector3.Zero);
            game.Play(3);
            // A hidden sign or a missing arrow is allowed, so such a round is skipped and doesn't
            // count as seen.
            if (pin is not { ActiveInTree: true, Alpha: 1 } || game.Get<PlayerArrowMark>().Area is not { } arrow) continue;
            seen++;
            // The negative inset widens the sign's box by 100 on each side, so a gap of up to that
            // size still counts as beside the arrow.
            Assert.True(pin.ScreenBox.Inset(-100).Meets(arrow), $"{pin.ScreenBox} is far from {arrow}.");
        }

        Assert.True(seen > 4, $"{seen}");
    }

    [Fact]
    public void The_signpost_is_never_cut_off_when_its_goal_leaves_the_picture()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest002Mission01));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Pay(ResourceTypeEnum.Quark, 100);
        game.Play(2);
        var pin = game.Scene(SceneTypeEnum.UI).Find<Widget>("Signpost").Find<Widget>("Pin");
        var screen = new Box(Vector2.Zero, game.Get<Stage>().Screen);
        foreach (var (from, to) in (ReadOnlySpan<(Vector3, Vector3)>)[(new(-8, 0, -8), new(-140, 0, 110)), (new(175, 0, -90), new(-70, 0, 145))])
        {
            player.FlyTo(from);
            game.Play(1);
            // Moves only the camera while the player stays behind, which is how the goal leaves
            // the picture. The offset is taken off so that the view ends up centred on the target.
            game.Do(() => game.Get<CameraModel>().InvokeSetCameraPosition(to - PlayerCharacterMovementSystem.FromCameraCenter.Flat(), 2));
            for (var (tick, cutOff) = (0, 0); tick < 120; tick++)
            {
                game.Tick();
                // Counts ticks in a row, and only while the sign is more than half visible. Cut
                // off, whole, cut off stays at 1, while two cut-off ticks in succession give 2 and
                // fail.
                cutOff = pin is { ActiveInTree: true, Alpha: > 0.5f } && !screen.Contains(pin.ScreenBox) ? cutOff + 1 : 0;
                Assert.InRange(cutOff, 0, 1); // A longer text is noticed in the next tick.
            }
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void One_press_takes_the_player_through_all_layers(bool isInWindow)
    {
        using var player = StartWithGoalInSpace();
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Pay(ResourceTypeEnum.Quark, 1);
        game.Fire(new InitialSingularityBillboardDiegeticActivateSignal { State = true });
        game.Play(2);
        var ui = game.Scene(SceneTypeEnum.UI);
        var button = ui.Find<Button>("QuestLayerButton"); // The player is at the singularity, where another button leads to the atoms.
        Assert.Equal("Build another star: travel to Space", ui.Find<Widget>("Signpost").Find<Label>("Name").Text);
        Assert.Equal("Travel to Space", button.Find<Label>("Text").Text);
        // The layer button already says where to go, so the pin stays hidden.
        Assert.False(ui.Find<Widget>("Signpost").Find("Pin")!.Active);
        // A window asks for the way directly instead of pressing the button, and both must lead
        // equally far.
        if (isInWindow) game.Get<GuidedWay>().Ask();
        else game.Press(button);
        game.Play(12);
        Assert.Equal(LayerTypeEnum.Space, game.Get<GameECSViewsManager>().CurrentLayerType);
        Assert.Equal("Free region", game.Get<GuidedWay>().Goal?.Name);
        // Arriving in the layer isn't enough: the same press also has to bring the player close to
        // the goal within it.
        Assert.InRange(Vector3.Distance(game.Get<GuidedWay>().Goal!.Value.Place, player.Place), 0, 100);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_player_who_presses_an_arrow_or_chooses_a_layer_stays_there_though_their_goal_is_farther_on(bool choosesLayer)
    {
        using var player = StartWithGoalInSpace();
        var game = player.Game;
        var way = player.Game.Get<GuidedWay>();
        game.Load(SceneTypeEnum.UI);
        game.Fire(new ExperienceSignal { Experience = 40_000 });
        game.Play(2);
        // Makes sure that the goal really lies beyond the atoms. Otherwise stopping there would
        // prove nothing.
        Assert.Equal(LayerTypeEnum.Space, way.Goal?.NextLayer);
        var indicator = game.Scene(SceneTypeEnum.UI).Find("ScaleIndicator")!;
        game.Press(choosesLayer
            ? indicator.Find("Stops")!.Children.OfType<LayerStop>().Single(static stop => stop.Target == LayerTypeEnum.Atom)
            : indicator.Find<Button>("NextLayerButton"));
        game.Play(4);
        // Choosing a layer by hand isn't following the guide, so the journey must not carry on to
        // space.
        Assert.Equal((LayerTypeEnum.Atom, false), (game.Get<GameECSViewsManager>().CurrentLayerType, way.IsFollowed));
    }

    [Fact]
    public void Its_arrow_stands_above_the_button_that_leads_to_the_next_layer()
    {
        using var player = StartWithGoalInSpace();
        player.Game.Load(SceneTypeEnum.UI);
        player.Game.Fire(new ExperienceSignal { Experience = 40_000 });
        player.FlyTo(new Vector3(400, 0, 0));
        player.Game.Play(3);
        var hud = player.Game.Scene(SceneTypeEnum.UI);
        var (arrow, button) = (hud.Find<Widget>("Signpost").Find<Widget>("Arrow").ScreenBox, hud.Find<Button>("NextLayerButton").ScreenBox);
        Assert.InRange(arrow.Centre.X, button.Centre.X - 2, button.Centre.X + 2);
        // Y grows downwards, so the arrow's lower edge lies above the button's upper edge, by 50
        // at most.
        Assert.InRange(arrow.Bottom, button.Y - 50, button.Y);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void With_a_full_storage_the_player_is_taken_home_and_no_further(bool pressesSign)
    {
        using var player = StartWithFullStorage();
        var game = player.Game;
        var storage = player.Game.Get<PlayerStorageManager>();
        if (pressesSign) game.Press(game.Scene(SceneTypeEnum.UI).Find<Widget>("Signpost").Find<Button>("Pin"));
        else game.Get<GuidedWay>().Ask();
        // Free space is the sign that the player has reached home and unloaded.
        game.PlayUntil(() => storage.FreeSpace > 0);
        // Plays on after the unloading, because a journey that went further would start only now.
        game.Play(5);
        // Unloading is a stop on the way. Once it is done, the real goal is back, but the player
        // stays at home until they ask again.
        Assert.False(game.Get<GuidedWay>().Goal!.Value.IsStop);
        Assert.InRange(player.Place.Length(), 0, 5);
    }

    [Fact]
    public void The_quest_button_takes_the_player_where_the_signpost_leads_however_often_it_is_pressed()
    {
        using var player = StartWithFullStorage();
        var game = player.Game;
        var storage = player.Game.Get<PlayerStorageManager>();
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        game.Play(1);
        var button = game.Scene(SceneTypeEnum.UI).Find<Button>("QuestButton");
        var quests = game.FindWindow(WindowTypeEnum.QuestWindow);
        // Presses again while the player is already flying. None of the presses may open the quest
        // window or break off the flight home.
        for (var press = 0; press < 3; press++)
        {
            game.Press(button);
            game.Play(0.5);
            Assert.False(quests.IsOpen);
        }

        game.PlayUntil(() => storage.FreeSpace > 0);
        Assert.InRange(player.Place.Length(), 0, 100);
    }

    [Fact]
    public void With_a_full_storage_the_quest_button_still_offers_what_needs_no_room()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame(
            [QuestTypeEnum.quest_halvik_vantor_six_number, QuestTypeEnum.quest_equations],
            MissionIDTypeEnum.Quest003Mission01, MissionIDTypeEnum.Quest003Mission02,
            MissionIDTypeEnum.Quest003Mission03, MissionIDTypeEnum.Quest003Mission04));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        player.FlyTo(new Vector3(150, 0, 0));
        // These quarks go to the stock, not into the storage. Pouring them in therefore needs no
        // room, and the button can offer it while the sign leads home.
        game.Pay(ResourceTypeEnum.Quark, 1900);
        game.FillStorage();
        game.Play(3);
        Assert.Equal("Fly home to unload", game.Get<GuidedWay>().Goal?.Name);
        Assert.Equal("You have enough: pour it in", game.Scene(SceneTypeEnum.UI).Find("QuestButton")!.Find<Label>("NoteText").Text);
    }

    [Fact]
    public void Pressing_the_sign_home_just_after_unloading_starts_no_journey()
    {
        using var player = StartWithGoalInSpace();
        var game = player.Game;
        var storage = player.Game.Get<PlayerStorageManager>();
        game.Load(SceneTypeEnum.UI);
        player.FlyTo(new Vector3(150, 0, 0));
        game.FillStorage();
        game.Play(2);
        // Unloads directly, so that the goal changes from home to another layer while the sign has
        // only just been showing the way home.
        game.Do(() => storage.UnloadPlayerStorage());
        game.PlayUntil(() => game.Get<GuidedWay>().Goal is { NextLayer: not null });
        // Two ticks are too short for a player to have read the new goal, so their press was still
        // meant for home and must not start a journey to another layer.
        game.Tick(2);
        game.Press(game.Scene(SceneTypeEnum.UI).Find<Widget>("Signpost").Find<Button>("Pin"));
        game.Play(6);
        Assert.Equal(LayerTypeEnum.QGP, game.Get<GameECSViewsManager>().CurrentLayerType);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_press_on_sign_or_arrow_just_after_a_change_of_the_goal_leads_to_the_previous_one(bool pressesSign)
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest002Mission01));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Pay(ResourceTypeEnum.Quark, 100);
        player.FlyTo(new Vector3(-100, 0, -150));
        game.Play(2);
        game.FillStorage();
        // Pays back whatever is owned, which brings the stock to zero. With the storage full as
        // well, the goal turns into a stop at home.
        game.Pay(ResourceTypeEnum.Quark, -game.Owned(ResourceTypeEnum.Quark));
        game.PlayUntil(() => game.Get<GuidedWay>().Goal is { IsStop: true });
        // Long enough for the goal to have changed, but too short for the player to have noticed.
        game.Play(0.3);
        game.Press(pressesSign ? game.Scene(SceneTypeEnum.UI).Find<Widget>("Signpost").Find<Button>("Pin") : player.Shown.Find<Button>("Flight"));
        // Home is at the origin, so a flight to anywhere else still follows the previous goal.
        // Without any flight the value would be null and the test would fail.
        Assert.NotEqual(Vector3.Zero, game.Get<CameraModel>().InvokeFlightGoal()!.Value);
    }

    [Fact]
    public void A_player_who_sets_out_while_a_level_is_celebrated_leaves_at_once()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest002Mission01));
        var game = player.Game;
        var way = player.Game.Get<GuidedWay>();
        game.Load(SceneTypeEnum.UI);
        game.Play(2);
        game.Fire(new ExperienceSignal { Experience = 60 });
        // Waits until the celebration has taken the limelight, since the request has to come in
        // the middle of it.
        game.PlayUntil(() => !game.Get<Limelight>().IsFree);
        way.Ask();
        game.Tick(2);
        // The request has been taken up although the celebration still goes on, so the departure
        // didn't wait for its end.
        Assert.Equal((false, false), (way.IsAskedFor, game.Get<Limelight>().IsFree));
        // Remembered before the flight, because the goal may be a different one on arrival.
        var goal = way.Goal!.Value;
        game.Play(4);
        // Some goals have a place to rest that differs from the goal itself, and the player stops
        // there.
        Assert.InRange(Vector3.Distance(goal.Rest ?? goal.Place, player.Place), 0, 20);
    }

    [Fact]
    public void A_hurt_player_is_healed_first_and_led_nowhere_while_a_reward_waits()
    {
        using var player = new PlayerInWorld(
            BegunStory.NewGame(BegunStory.QuestsBefore(QuestTypeEnum.quest_healing)));
        var game = player.Game;
        var health = player.Game.Get<PlayerHealthManager>();
        var way = player.Game.Get<GuidedWay>();
        game.Load(SceneTypeEnum.UI);
        game.Build(StructureTypeEnum.HealingStructure);
        game.Show(LayerTypeEnum.Atom);
        game.Pay(ResourceTypeEnum.Electron, 1000);
        var mission = game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest005Mission01)!;
        // A completed mission whose reward hasn't been claimed leaves the guide without a goal.
        mission.IsCompleted = true;
        game.Play(1);
        Assert.Null(way.Goal);

        mission.IsCompleted = false;
        // The signal carries a change, not a new value. With a health of 100 it would be -99,
        // which leaves 1.
        game.Fire(new ChangePlayerHealthSignal { HealthValue = 1 - health.CurrentPlayerHealth });
        game.Play(0.5);
        Assert.True(way.Goal is { IsStop: true });
        // Asking again at the healing stop passes over it, and the goal behind it comes back.
        way.Ask();
        game.Play(0.2);
        Assert.True(way.Goal is { IsStop: false }); // The player has chosen to gather electrons, which are harmless.
        // The choice holds only for a while: the healing stop returns by itself, and this time the
        // player flies there.
        game.PlayUntil(() => way.Goal is { IsStop: true });
        game.Get<GuidedFlight>().Begin();
        game.PlayUntil(() => way.Goal is not { IsStop: true });
        Assert.False(health.IsLow);
    }

    /// <summary>
    /// Starts 150 away from home with no room left, so unloading is the next stop. The caller owns
    /// the player and has to dispose of it.
    /// </summary>
    private static PlayerInWorld StartWithFullStorage()
    {
        var player = new PlayerInWorld(BegunStory.NewGame(
            [QuestTypeEnum.quest_halvik_vantor_six_number],
            MissionIDTypeEnum.Quest002Mission01, MissionIDTypeEnum.Quest002Mission02, MissionIDTypeEnum.Quest002Mission03));
        player.Game.Load(SceneTypeEnum.UI);
        player.FlyTo(new Vector3(150, 0, 0));
        player.Game.FillStorage();
        player.Game.Play(1);
        return player;
    }

    /// <summary>
    /// Starts in the mission whose goal lies in space while the player is still in the lowest
    /// layer. It doesn't load the UI scene, so tests that read widgets do so themselves.
    /// </summary>
    private static PlayerInWorld StartWithGoalInSpace() => new(BegunStory.NewGame(BegunStory.QuestsBefore(QuestTypeEnum.quest_playable_area)));
}
