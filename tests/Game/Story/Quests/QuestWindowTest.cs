namespace Quenvell.Tests;

public sealed class QuestWindowTest : IDisposable
{
    private readonly ShownInterface _interface =
        new(BegunStory.From(new NewGameSO
        {
            FinishedTutorials = NewGameSO.PastLessons.FinishedTutorials, UnlockedFeatures = [UITypeEnum.QuestButton],
        }));

    private PlayedGame Game => _interface.Game;

    private IEnumerable<Section> Quests =>
        _interface.Find<ScrollView>(WindowTypeEnum.QuestWindow, "Quests").Find<ItemList>("Rows").Rows.Select(row => row.Get<Section>()!);

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void The_last_claim_of_a_quest_offers_its_reward_and_that_opens_the_next_quest()
    {
        _interface.Open(WindowTypeEnum.QuestWindow);
        Assert.Equal(["A place for dice"], Titles());
        Earn(ResourceTypeEnum.Quark, 20);
        Finish(MissionIDTypeEnum.Quest001Mission02, MissionIDTypeEnum.Quest001Mission03);
        var quarks = Game.Owned(ResourceTypeEnum.Quark);
        for (var row = 0; row < 4; row++) Press(row, "ClaimButton");
        Assert.Equal(quarks + 20 + 30 + 40 + 100, Game.Owned(ResourceTypeEnum.Quark));
        Assert.False(_interface.IsOpen(WindowTypeEnum.QuestWindow)); // The player must see the celebration.
        _interface.Open(WindowTypeEnum.QuestWindow);
        Assert.Equal(["Dice and gluons"], Titles());
    }

    [Fact]
    public void A_press_on_an_open_mission_puts_it_on_the_quest_button_until_it_is_done()
    {
        var title = Game.Scene(SceneTypeEnum.UI).Find<Canvas>("Hud").Find("QuestButton")!.Find<Label>("TitleText");
        _interface.Open(WindowTypeEnum.QuestWindow);
        var site = Quests.First().Rows.Rows.ElementAt(2);
        Assert.Equal("Its site opens with the reward for \"Upgrade a gravity field\".", site.Find<Label>("Description").Text);
        Assert.False(site.Find<Image>("Flag").Active);
        Press(1, "Body");
        Game.Play(2);
        Assert.Equal(("Upgrade a gravity field", false), (title.Text, _interface.IsOpen(WindowTypeEnum.QuestWindow)));
        Finish(MissionIDTypeEnum.Quest001Mission02);
        _interface.Open(WindowTypeEnum.QuestWindow);
        Press(0, "ClaimButton"); // What waits for the player comes first.
        Game.Play(2);
        Assert.Equal("Bring quarks home", title.Text);
    }

    [Fact]
    public void A_mission_counts_what_the_player_owns_and_its_button_names_the_next_reward()
    {
        _interface.Open(WindowTypeEnum.QuestWindow);
        Finish(MissionIDTypeEnum.Quest001Mission02);
        Press(1, "ClaimButton");
        var title = Quests.First().Rows.Rows.ElementAt(2).Find<Label>("Title").Text;
        var price = Game.Get<StructureSitesSO>().Sites[StructureTypeEnum.EntropyStructure].Resources[ResourceTypeEnum.Quark];
        Assert.Equal(("Get quarks", $"30 <small>/ {price}</small>"), Read());
        Game.Pay(ResourceTypeEnum.Quark, price - 30);
        Game.Tick(2);
        Assert.Equal(("Go there", $"{price} <small>/ {price}</small>"), Read());

        (string Button, string Count) Read()
        {
            var site = Quests.First().Rows.Rows.First(row => row.Find<Label>("Title").Text == title);
            return (site.Find("GoButton")!.Find<Label>("Text").Text, site.Find<Label>("ProgressText").Text);
        }
    }

    /// <summary>A new version may add a quest.</summary>
    [Fact]
    public void A_new_quest_appears_even_after_the_end_of_the_story()
    {
        using var late = new ShownInterface(BegunStory.NewGame([.. Enum.GetValues<QuestTypeEnum>().Except([QuestTypeEnum.quest_the_first_planet])]));
        late.Open(WindowTypeEnum.QuestWindow);
        var sections = late.Find<ScrollView>(WindowTypeEnum.QuestWindow, "Quests").Find<ItemList>("Rows").Rows;
        Assert.Equal("Solid ground", Assert.Single(sections).Find<Label>("Title").Text);
    }

    [Fact]
    public void A_reward_in_a_folded_quest_is_shown()
    {
        _interface.Open(WindowTypeEnum.QuestWindow);
        Quests.First().Object.Get<Fold>()!.IsOpen = false;
        Game.Fire(WindowSignal.Close(WindowTypeEnum.QuestWindow));
        Earn(ResourceTypeEnum.Quark, 20);
        _interface.Open(WindowTypeEnum.QuestWindow);
        Assert.True(Quests.First().Object.Get<Fold>()!.IsOpen);
    }

    [Theory]
    [InlineData(QuestTypeEnum.quest_the_first_star, MissionIDTypeEnum.Quest007Mission05, 960, false)]
    [InlineData(QuestTypeEnum.quest_upgrade_blackhole, MissionIDTypeEnum.Quest009Mission01, 1600, true)]
    public void A_reward_in_a_long_quest_is_shown_whole(QuestTypeEnum quest, MissionIDTypeEnum mission, int width, bool wasFolded)
    {
        using var late = new ShownInterface(BegunStory.From(new NewGameSO
        {
            ClaimedQuests = [.. Enum.GetValues<QuestTypeEnum>().TakeWhile(before => before != quest)],
        }));
        late.Game.Host.Stage.Screen = new Vector2(width, width * 9 / 16);
        late.Game.Tick(2);
        var list = late.Find<ScrollView>(WindowTypeEnum.QuestWindow, "Quests");
        late.Open(WindowTypeEnum.QuestWindow);
        if (wasFolded) list.GetAllInChildren<Fold>().First().IsOpen = false;
        late.Game.Play(1);
        late.Game.Fire(WindowSignal.Close(WindowTypeEnum.QuestWindow));
        late.Game.Get<QuestMediator>().GetMissionByType(mission)!.IsCompleted = true;
        late.Game.Fire(new QuestProgressSignal());
        late.Open(WindowTypeEnum.QuestWindow);
        late.Game.Play(1);
        var ready = (Widget)list.GetAllInChildren<Goal>().First(static goal => goal.State == GoalStateEnum.Ready).Object;
        Assert.InRange(ready.ScreenBox.Y, list.ScreenBox.Y, list.ScreenBox.Bottom - ready.ScreenBox.Height);
    }

    [Fact]
    public void The_quest_button_stays_golden_while_a_reward_waits()
    {
        Earn(ResourceTypeEnum.Quark, 20);
        Game.Play(1);
        var button = (Panel)Game.Get<UIManager>().GetUIReference(UITypeEnum.QuestButton)!;
        var gold = button.Fill;
        _interface.Open(WindowTypeEnum.QuestWindow);
        Game.Fire(new CloseAllWindowsSignal());
        Assert.Equal(gold, button.Fill);
        _interface.Open(WindowTypeEnum.QuestWindow);
        Press(0, "ClaimButton");
        Game.Fire(new CloseAllWindowsSignal());
        Game.Play(1);
        Assert.NotEqual(gold, button.Fill);
    }

    [Fact]
    public void The_goal_is_full_as_soon_as_it_is_reached_though_the_reward_waits_until_the_player_has_seen_why()
    {
        var button = (Widget)Game.Get<UIManager>().GetUIReference(UITypeEnum.QuestButton)!;
        var level = new Lifetime();
        Game.Get<Limelight>().Take(level);
        Earn(ResourceTypeEnum.Quark, 20);
        Game.Tick(2);
        Assert.Equal(("20<small> / 20</small>", ""), (button.Find<Label>("ProgressText").Text, button.Find<Label>("NoteText").Text));
        level.End();
        Game.Play(1);
        Assert.Equal("Claim your reward", button.Find<Label>("NoteText").Text);
    }

    [Fact]
    public void The_quest_button_counts_what_an_epoch_has_and_the_player_owns_and_says_when_that_is_enough()
    {
        using var later = new ShownInterface(BegunStory.From(new NewGameSO
        {
            FinishedTutorials = NewGameSO.PastLessons.FinishedTutorials, UnlockedFeatures = [UITypeEnum.QuestButton],
            ClaimedQuests = [QuestTypeEnum.quest_halvik_vantor_six_number, QuestTypeEnum.quest_equations],
            CompletedMissions =
            [
                MissionIDTypeEnum.Quest003Mission01, MissionIDTypeEnum.Quest003Mission02, MissionIDTypeEnum.Quest003Mission03,
                MissionIDTypeEnum.Quest003Mission04,
            ],
        }));
        var (game, epochs) = (later.Game, later.Game.Get<GameProgressManager>());
        foreach (var mission in game.Get<QuestMediator>().GetQuestByType(QuestTypeEnum.quest_automate_introduction)!.MissionDataList)
            mission.IsClaimed = mission.IsCompleted;
        game.Fire(new QuestProgressSignal());
        var button = (Widget)game.Get<UIManager>().GetUIReference(UITypeEnum.QuestButton)!;
        game.Pay(ResourceTypeEnum.Quark, 100 - game.Owned(ResourceTypeEnum.Quark));
        game.Do(() => epochs.Fill());
        game.Play(2);
        Assert.Equal(
            ("Fill the quark epoch", "100<small> / 1.3k</small>", ""),
            (button.Find<Label>("TitleText").Text, button.Find<Label>("ProgressText").Text, button.Find<Label>("NoteText").Text));
        game.Pay(ResourceTypeEnum.Quark, 1200);
        game.Play(2);
        Assert.Equal("You have enough: pour it in", button.Find<Label>("NoteText").Text);
        var epochsShown = game.Listen<GameProgressSceneSignal>();
        later.Press(button);
        Assert.Equal((1, false), (epochsShown.Count, later.IsOpen(WindowTypeEnum.QuestWindow)));
    }

    [Fact]
    public void After_a_claim_that_closes_the_window_one_press_opens_it_again()
    {
        using var later = new ShownInterface(BegunStory.From(new NewGameSO
        {
            FinishedTutorials = NewGameSO.PastLessons.FinishedTutorials, UnlockedFeatures = [UITypeEnum.QuestButton],
            ClaimedQuests = [.. Enum.GetValues<QuestTypeEnum>().TakeWhile(static before => before != QuestTypeEnum.quest_playable_area)],
        }));
        var button = (Button)later.Game.Get<UIManager>().GetUIReference(UITypeEnum.QuestButton)!;
        later.Press(button);
        Assert.True(later.IsOpen(WindowTypeEnum.QuestWindow));

        later.Game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest008Mission03)!.IsCompleted = true;
        later.Game.Fire(new QuestProgressSignal());
        later.Game.Tick(20);
        var list = later.Find<ScrollView>(WindowTypeEnum.QuestWindow, "Quests");
        later.Press(list.GetAllInChildren<Goal>().First(static goal => goal.State == GoalStateEnum.Ready).Object.Find<Button>("ClaimButton"));
        Assert.False(later.IsOpen(WindowTypeEnum.QuestWindow));
        later.Game.Play(3);
        later.Press(button);
        Assert.True(later.IsOpen(WindowTypeEnum.QuestWindow));
    }

    [Fact]
    public void The_quest_button_hands_out_all_that_waits()
    {
        Earn(ResourceTypeEnum.Quark, 20);
        var button = (Button)Game.Get<UIManager>().GetUIReference(UITypeEnum.QuestButton)!;
        _interface.Press(button);
        Finish(MissionIDTypeEnum.Quest001Mission02);
        Game.Play(1);
        _interface.Press(button);
        Assert.Equal((20 + 20 + 30, false), (Game.Owned(ResourceTypeEnum.Quark), _interface.IsOpen(WindowTypeEnum.QuestWindow)));

        Finish(MissionIDTypeEnum.Quest001Mission03, MissionIDTypeEnum.Quest003Mission03);
        Game.Play(1);
        _interface.Press(button);
        Assert.Equal((20 + 20 + 30 + 40 + 100, false), (Game.Owned(ResourceTypeEnum.Quark), _interface.IsOpen(WindowTypeEnum.QuestWindow)));
    }

    [Fact]
    public void Once_space_is_open_a_video_doubles_what_waits_on_the_quest_button_or_in_its_window()
    {
        Earn(ResourceTypeEnum.Quark, 20);
        Game.Play(1);
        var twice = ((Widget)Game.Get<UIManager>().GetUIReference(UITypeEnum.QuestButton)!).Find<Button>("DoubleButton");
        Assert.False(twice.Active);

        Finish(StoryMilestones.OpensSpace);
        while (!twice.Active) Game.Tick();
        Assert.False(twice.CatchesPointer); // The player may have aimed at what was there before.
        Game.Play(1);
        _interface.Press(twice);
        Game.HearOut();
        Game.Play(1);
        Assert.Equal((20 + 2 * 20, false), (Game.Owned(ResourceTypeEnum.Quark), _interface.IsOpen(WindowTypeEnum.QuestWindow)));

        Finish(MissionIDTypeEnum.Quest001Mission02);
        Game.LetPass(TimeSpan.FromMinutes(30)); // Until the next offer.
        _interface.Open(WindowTypeEnum.QuestWindow);
        var experience = Game.Listen<ExperienceSignal>();
        Press(0, "AdButton");
        Game.HearOut();
        Game.Play(3);
        Press(0, "ClaimButton");
        Assert.Equal((20 + 2 * 20 + 2 * 30, 60), (Game.Owned(ResourceTypeEnum.Quark), Assert.Single(experience).Experience));
    }

    [Fact]
    public void Every_mission_can_be_read_beside_its_rewards()
    {
        foreach (var quest in Game.Get<QuestManager>().GetQuestDataList()) quest.Locked = false;
        _interface.Open(WindowTypeEnum.QuestWindow);
        Game.Tick(30);
        Assert.Equal("", string.Join("\n", CanvasCheck.Find((Widget)Game.FindWindow(WindowTypeEnum.QuestWindow).Object)));
    }


    private string[] Titles() => [.. Quests.Select(quest => quest.Object.Find<Label>("Title").Text)];

    private void Press(int row, string button) => _interface.Press(Quests.First().Rows.Rows.ElementAt(row).Find<Button>(button));

    private void Earn(ResourceTypeEnum resource, int amount) =>
        Game.Fire(ResourcesSignal.Add(new() { [resource] = amount }));

    private void Finish(params MissionIDTypeEnum[] missions)
    {
        foreach (var mission in missions) Game.Get<QuestMediator>().GetMissionByType(mission)!.IsCompleted = true;
        Game.Fire(new QuestProgressSignal());
        Game.Tick(2);
    }
}
