/*
 * Presses Space, and once the mouse, and checks which button the game's MainButton chooses and
 * when it holds back. Most tests put the player beside a field with enough quarks to feed it; the
 * field then goes from DeliveryResources to Production if Space reached its button. Others let a
 * window, a reward, a running dialogue or a camera flight compete for the key. MainButton.Now
 * shows the present choice, which follows the interface with some delay, so the tests play on
 * before they read it or press.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class MainButtonTest
{
    [Fact]
    public void Space_feeds_the_field_beside_the_player_unless_a_window_covers_it()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        var field = FlyToHungryField(world);
        game.Fire(WindowSignal.Open(WindowTypeEnum.GameSettingsWindow));
        game.Play(1);
        game.Type(Key.Space);
        // The window covers the field's button, so the key must not reach it. The same press works
        // below, after the window is closed, which shows that nothing else stood in the way.
        Assert.Equal(HotSpotFieldStateEnum.DeliveryResources, field.FieldState);

        game.Fire(new CloseAllWindowsSignal());
        game.Play(1);
        game.Type(Key.Space);
        Assert.Equal(HotSpotFieldStateEnum.Production, field.FieldState);
    }

    [Fact]
    public void Space_that_comes_too_soon_to_feed_the_field_again_skips_nothing_that_the_guide_says()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        var field = FlyToHungryField(world);
        // With a hundred times the capacity, a lack of quarks can't be the reason why the field
        // isn't fed again.
        game.Pay(Quark, 100 * field.ParticlesCapacity);
        game.Fire(new DialogueSignal { DialogueType = DialogueTypeEnum.UpgradeCosmicStringDialogue, BlockInput = false });
        game.Play(0.5);
        game.Type(Key.Space);
        Assert.Equal(HotSpotFieldStateEnum.Production, field.FieldState);
        // Two more presses, 0.4 seconds apart, come while the field is still producing. They must
        // not fall through to the guide, whose first line has to stay.
        for (var press = 0; press < 2; press++)
        {
            game.Play(0.4);
            game.Type(Key.Space);
        }

        game.Tick();
        Assert.StartsWith("Look", game.Scene(SceneTypeEnum.UI).Find<Label>("MonologueLabel").Text, StringComparison.Ordinal);
    }

    [Fact]
    public void Space_feeds_the_field_even_if_the_camera_has_just_left_for_another_place()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        var field = FlyToHungryField(world);
        var camera = game.Get<TutorialCamera>();
        // The show flies the camera to the centre in 0.9 seconds and is given Return as its way
        // back. Space comes after 0.3, while the camera is on its way, and must still feed the
        // field that the player was beside.
        game.Do(() => game.Get<UnaskedShows>().Begin(camera.Visit(Vector3.Zero, new TutorialStepSO { CameraMovementTime = 0.9f }), camera.Return));
        game.Play(0.3);
        game.Type(Key.Space);
        game.Play(3);
        Assert.Equal(HotSpotFieldStateEnum.Production, field.FieldState);
    }

    [Theory]
    [InlineData(100, HotSpotFieldStateEnum.DeliveryResources)]
    [InlineData(5000, HotSpotFieldStateEnum.Production)]
    public void Space_feeds_no_field_with_what_the_next_building_needs(int quarks, HotSpotFieldStateEnum state)
    {
        // The story starts in the middle of a quest whose next building costs quarks. With 100 the
        // field stays hungry, as feeding it would eat into that price; with 5000 enough is left
        // over.
        using var world = new FieldsInWorld(BegunStory.NewGame(
            BegunStory.QuestsBefore(QuestTypeEnum.quest_equations), MissionIDTypeEnum.Quest002Mission01, MissionIDTypeEnum.Quest002Mission02,
            MissionIDTypeEnum.Quest002Mission03, MissionIDTypeEnum.Quest002Mission04, MissionIDTypeEnum.Quest002Mission05));
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        var field = world.Field(HotSpotFieldTypeEnum.Magnetic);
        game.Pay(Quark, quarks);
        world.FlyTo(field);
        game.Play(2);
        game.Type(Key.Space);
        Assert.Equal(state, field.FieldState);
    }

    [Fact]
    public void Space_claims_a_reward_before_it_presses_anything_on_the_card_beside_the_player()
    {
        using var world = new FieldsInWorld(BegunStory.NewGame([]));
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        var field = world.Field(HotSpotFieldTypeEnum.Magnetic);
        game.Pay(Quark, field.ParticlesCapacity);
        world.FlyTo(field);
        game.Play(1);
        // Makes sure that the field's button is the one that Space would press, so that the reward
        // below really has to take its place.
        Assert.Equal("UnloadButton", game.Get<MainButton>().Now?.Name);

        var mission = game.Get<QuestManager>().GetMissionByType(MissionIDTypeEnum.Quest001Mission01)!;
        mission.IsCompleted = true;
        game.Play(2);
        game.Type(Key.Space);
        // One press claims the mission and leaves the field as it was, so a single key never does
        // both.
        Assert.Equal((true, HotSpotFieldStateEnum.DeliveryResources), (mission.IsClaimed, field.FieldState));
    }

    [Fact]
    public void Space_presses_nothing_else_for_a_moment_after_its_button_has_gone_by_itself()
    {
        using var world = new FieldsInWorld(BegunStory.NewGame([]));
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        var field = world.Field(HotSpotFieldTypeEnum.Magnetic);
        game.Pay(Quark, field.ParticlesCapacity);
        world.FlyTo(field);
        // The experience fills a reward on the bar, which then comes before the field's button.
        game.Fire(new ExperienceSignal { Experience = 60 });
        game.Play(3);
        var main = game.Get<MainButton>();
        Assert.Equal("ExpBar", main.Now?.Name);

        // Claims the rewards without the button, so it vanishes without a press. Half a second
        // later Space must do nothing, since the player may still have meant the bar; after
        // another second the field's button has its turn.
        game.Do(game.Get<LevelPassManager>().ClaimAll);
        game.Play(0.5);
        game.Type(Key.Space);
        Assert.Equal(HotSpotFieldStateEnum.DeliveryResources, field.FieldState);
        game.Play(1);
        Assert.Equal("UnloadButton", main.Now?.Name);
    }

    /// <summary>
    /// With 13000 quarks at nine levels the next upgrade takes most of what is there, so the button
    /// asks, for the key as for the mouse. With 90000 the same price is a small part, and with 800
    /// at five levels the loss is soon made good, so neither asks.
    /// </summary>
    [Theory]
    [InlineData(5, 800, false)] // The player soon catches as much again.
    [InlineData(9, 13000, true)]
    [InlineData(9, 13000, true, true)]
    [InlineData(9, 90000, false)]
    public void A_button_asks_before_it_spends_most_of_something_whether_a_key_or_the_mouse_presses_it(
        int levels, int quarks, bool isAsked, bool byMouse = false)
    {
        using var ui = new ShownInterface();
        // Pays for the levels that the loop buys; they raise the price of the next one.
        ui.Game.Pay(Quark, 11000);
        for (var i = 0; i < levels; i++) ui.Game.Do(() => ui.Game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.StorageCapacity));
        // Sets the purse to exactly the quarks of the case, whatever the levels cost. The
        // difference may be negative.
        ui.Game.Pay(Quark, quarks - ui.Game.Owned(Quark));
        ui.Open(WindowTypeEnum.UpgradesWindow);
        ui.Game.Play(1);
        ui.Game.Get<MainButton>().Now!.Get<PressedByKeys>()!.AsksIfDear = true; // Upgrades themselves don't ask, since nobody regrets them.
        Press();
        // A button that asks has spent nothing yet, while one that doesn't ask has already bought
        // the upgrade with the first press.
        Assert.Equal(isAsked, ui.Game.Owned(Quark) == quarks);
        ui.Game.Tick();
        // The question is expected on the chosen button only in the cases that ask; in the others
        // the chain must end in null. The second press then answers it, and in all cases quarks
        // are gone at the end.
        Assert.Equal(isAsked ? "Press again" : null, ui.Game.Get<MainButton>().Now?.Find("PressAgain")?.Find<Label>("Question").Text);
        if (isAsked) Press();
        Assert.True(ui.Game.Owned(Quark) < quarks);

        void Press()
        {
            if (byMouse) ui.Press(ui.Game.Get<MainButton>().Now!);
            else ui.Type(Key.Space);
        }
    }

    /// <summary>Takes the player to a gluon field that they can feed.</summary>
    private static HotSpotData FlyToHungryField(FieldsInWorld world)
    {
        // The payment equals the capacity of the field, so one feeding is possible. The last
        // second lets the interface offer the button before the caller presses Space.
        world.Game.Load(SceneTypeEnum.UI);
        var field = world.Field(HotSpotFieldTypeEnum.Magnetic);
        world.Game.Pay(Quark, field.ParticlesCapacity);
        world.FlyTo(field);
        world.Game.Play(1);
        return field;
    }
}
