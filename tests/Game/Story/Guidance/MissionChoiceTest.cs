/*
 * Checks when the quest button asks the player which mission comes first, and what becomes of the
 * question. The helper Begin loads the UI, unlocks the button, pays in resources and plays on
 * until the title can be read; the number of quarks then decides whether there is a choice. While
 * the question stands there is no goal to be led to, and showing the quest window settles it, so
 * that the button leads on.
 */
namespace Quenvell.Tests;

public sealed class MissionChoiceTest
{
    private const string Question = "What comes first?";

    /// <summary>
    /// Each row comes on top of the 1000 nucleons from Begin: 100 quarks pay for none of the
    /// missions, 1000 for some, and 5000 for all. Only the middle case leaves something to decide.
    /// </summary>
    [Theory]
    [InlineData(100, false)]
    [InlineData(1000, true)]
    [InlineData(5000, false)]
    public void The_player_chooses_only_if_they_can_pay_for_some_missions_but_not_for_all(int quarks, bool isAsked)
    {
        using var player = new PlayerInWorld(WithGravitons);
        var title = Begin(player.Game, quarks);
        Assert.Equal(isAsked, title.Text == Question);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_quest_button_shows_the_quests_once_and_then_leads_on(bool isPressedByKey)
    {
        using var player = new PlayerInWorld(WithGravitons);
        var game = player.Game;
        var title = Begin(game, 1000);
        Assert.Null(game.Get<GuidedWay>().Goal);
        if (isPressedByKey) game.Type(Key.Q);
        else game.Press(game.Scene(SceneTypeEnum.UI).Find<Button>("QuestButton"));
        game.Play(1);
        Assert.True(game.FindWindow(WindowTypeEnum.QuestWindow).IsOpen);
        Assert.Equal("GoButton", game.Get<MainButton>().Now?.Name);
        // The window is closed without a choice in it. Having shown it is enough: the title then
        // names a mission, and the way has a goal.
        game.Fire(new CloseAllWindowsSignal());
        game.Play(4);
        Assert.Equal("Graviton on a gravity field", title.Text);
        Assert.NotNull(game.Get<GuidedWay>().Goal);
    }

    [Fact]
    public void Each_offered_mission_names_its_whole_price()
    {
        using var game = BegunStory.Begin(
            [QuestTypeEnum.quest_halvik_vantor_six_number, QuestTypeEnum.quest_equations, QuestTypeEnum.quest_automate_introduction]);
        game.OpenWorld();
        game.Build(StructureTypeEnum.EntropyStructure);
        foreach (var resource in (ResourceTypeEnum[])[ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon, ResourceTypeEnum.Tachyon]) game.Pay(resource, 5000);
        // The expected price is read from the manager that charges it, so this holds for other
        // costs too, as long as the text ends with the price.
        Assert.EndsWith(
            $" Costs {ResourceTexts.Tell(game.Get<EntropyManager>().NextCost)}.", Describe(MissionIDTypeEnum.Quest004Mission02), StringComparison.Ordinal);
        // This price is made of what is still missing, joined in the order in which the manager
        // returns it, and it has to open the description.
        var epoch = game.Get<GameProgressManager>().GetMissingResources().Select(static missing => ResourceTexts.Tell(missing.Resource, missing.Amount));
        Assert.StartsWith($"Costs {string.Join(", ", epoch)}. ", Describe(MissionIDTypeEnum.Quest004Mission03), StringComparison.Ordinal);

        string Describe(MissionIDTypeEnum mission)
        {
            var data = game.Get<QuestManager>().GetMissionByType(mission)!;
            return game.Get<MissionDescriptions>().Describe(data, game.Get<ErrandTexts>().CountProgress(data));
        }
    }

    [Fact]
    public void No_arrow_leads_away_while_the_player_has_to_choose()
    {
        using var player = new PlayerInWorld(WithGravitons);
        var game = player.Game;
        // Far from home with a full storage, a player would otherwise be led back to unload. The
        // open question has to suppress that too, both as a goal and as an arrow.
        player.FlyTo(new Vector3(100, 0, 0));
        game.FillStorage();
        Assert.Equal(Question, Begin(game, 1000).Text);
        Assert.Equal((null, false), (game.Get<GuidedWay>().Goal, game.Get<PlayerArrowAim>().IsDue));
    }

    [Fact]
    public void The_question_comes_before_the_flight_to_the_goal_though_a_booster_runs()
    {
        using var player = new PlayerInWorld(WithGravitons);
        // Registers a running boost before the question can arise, to show that it does not put
        // the flight ahead of the choice.
        player.Game.Fire(new RegisterTimeSignal { UID = nameof(ResourceTypeEnum.Boost2), Id = CompletedActionTypeEnum.Boost, Duration = 300 });
        Assert.Equal(Question, Begin(player.Game, 1000).Text);
    }

    [Fact]
    public void A_player_who_has_come_to_their_goal_is_not_asked_any_more()
    {
        using var player = new PlayerInWorld(WithGravitons);
        var game = player.Game;
        var title = Begin(game, 5000);
        // With 5000 quarks there is no question, so a goal exists; it also needs a place to rest,
        // or the unwrapping throws.
        player.FlyTo(game.Get<GuidedWay>().Goal!.Value.Rest!.Value);
        game.Play(1);
        // Takes back 4000 of the 5000 quarks, which leaves the sum at which the first test expects
        // the question. Here the player is already at the goal, and the question has to stay away.
        game.Pay(ResourceTypeEnum.Quark, -4000);
        game.Play(1);
        Assert.NotEqual(Question, title.Text);
    }

    [Fact]
    public void The_player_is_not_asked_again_after_a_restart()
    {
        using var player = new PlayerInWorld(WithGravitons);
        Begin(player.Game, 1000);
        player.Game.Fire(WindowSignal.Open(WindowTypeEnum.QuestWindow));
        player.Game.Play(1);
        player.Game.Fire(new CloseAllWindowsSignal());
        player.Game.Play(1);
        player.Restart();
        // Begin has to run again because the UI must be loaded anew after the restart. It adds no
        // quarks this time, so the 1000 from before are what the choice would rest on.
        Assert.NotEqual(Question, Begin(player.Game, 0).Text);
    }

    /// <summary>
    /// Builds new bindings at each access, so no two tests share a saved state.
    /// </summary>
    private static TestBindings WithGravitons => BegunStory.NewGame(
        [QuestTypeEnum.quest_halvik_vantor_six_number, QuestTypeEnum.quest_equations], MissionIDTypeEnum.Quest003Mission01);

    /// <summary>Returns the title on the quest button.</summary>
    private static Label Begin(PlayedGame game, int quarks)
    {
        game.Load(SceneTypeEnum.UI);
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        game.Pay(ResourceTypeEnum.Nucleon, 1000);
        game.Pay(ResourceTypeEnum.Quark, quarks);
        game.Play(4);
        // The label itself is returned and not its text, so a test can play on and read the title
        // as it is by then.
        return game.Scene(SceneTypeEnum.UI).Find("QuestButton")!.Find<Label>("TitleText");
    }
}
