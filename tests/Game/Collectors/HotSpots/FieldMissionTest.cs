/*
 * Checks how a field's card follows the current mission, from the hint for a helper or an upgrade
 * to the button that opens the graviton's window. The tests begin from stories with a chosen part
 * of the quests done, fly to a field and let the game play before they look. Two of them load the
 * UI scene to read and press the button itself.
 */
using static Quenvell.Game.HotSpotFieldTypeEnum;

namespace Quenvell.Tests;

public sealed class FieldMissionTest
{
    /// <summary>
    /// One finished mission asks for a helper at a gravity field, two for one at a magnetic field,
    /// and three for an upgrade at a magnetic field. The remaining rows check that the other kind
    /// of field shows nothing.
    /// </summary>
    [Theory]
    [InlineData(0, Gravity, false, false)]
    [InlineData(1, Gravity, true, false)]
    [InlineData(1, Magnetic, false, false)]
    [InlineData(2, Magnetic, true, false)]
    [InlineData(3, Magnetic, false, true)]
    [InlineData(3, Gravity, false, false)]
    public void A_field_shows_what_the_mission_asks_for_there(int done, HotSpotFieldTypeEnum kind, bool helper, bool upgrade)
    {
        MissionIDTypeEnum[] missions = [MissionIDTypeEnum.Quest003Mission01, MissionIDTypeEnum.Quest003Mission02, MissionIDTypeEnum.Quest003Mission03];
        var past = new NewGameSO
        {
            ClaimedQuests = [QuestTypeEnum.quest_halvik_vantor_six_number, QuestTypeEnum.quest_equations],
            CompletedMissions = [.. missions.Take(done)],
        };
        using var world = new FieldsInWorld(BegunStory.From(past));
        world.Game.PayEach(9000, ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon);
        var field = world.Field(kind, number: 1);
        world.FlyTo(field);
        world.Game.Play(1);
        Assert.Equal((helper, upgrade), world.Game.Get<FieldMission>().FindAt(field));
    }

    [Fact]
    public void A_player_who_waits_at_a_field_sees_at_once_that_they_can_build_a_graviton()
    {
        using var world = new FieldsInWorld(BegunStory.NewGame(BegunStory.QuestsBefore(QuestTypeEnum.quest_automate_introduction)));
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        world.FlyTo(world.Field(Gravity));
        game.Play(1);
        var button = game.Scene(SceneTypeEnum.UI).Find<Widget>("SimplifiedBillboardGravity").Find<Button>("OpenButton");
        Assert.False(button.ActiveInTree);
        // Changed while the player is already at the field. No new arrival is reported, so the
        // open card has to notice it by itself within 1.5 seconds.
        game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest003Mission01)!.IsCompleted = true;
        game.Play(1.5);
        Assert.True(button.ActiveInTree);
    }

    [Fact]
    public void A_player_who_is_led_to_a_graviton_opens_its_upgrades_with_one_press()
    {
        using var world = new FieldsInWorld(BegunStory.NewGame(BegunStory.QuestsBefore(QuestTypeEnum.quest_upgrade_blackhole)));
        var game = world.Game;
        var field = world.Field(Gravity);
        game.Load(SceneTypeEnum.UI);
        game.PutGraviton(field);
        var quests = game.Get<QuestManager>();
        // The mission must be followed and the graviton placed before the flight, as the card is
        // read right after arrival.
        quests.Follow(quests.GetMissionByType(MissionIDTypeEnum.Quest009Mission03)!);
        world.FlyTo(field);
        game.Play(1);
        var button = game.Scene(SceneTypeEnum.UI).Find<Widget>("SimplifiedBillboardGravity").Find<Button>("OpenButton");
        // The button names the graviton and shows the step marker, and a single press must then
        // open the window.
        Assert.Equal(("Graviton", true), (button.Find<Label>("Text").Text, button.Find<Widget>("GravitonStep").Active));
        game.Press(button);
        game.Play(0.5);
        Assert.True(game.FindWindow(WindowTypeEnum.GravitonDetailsWindow).IsOpen);
    }
}
