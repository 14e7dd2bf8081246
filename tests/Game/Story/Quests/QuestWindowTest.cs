/*
 * Drives the quest window by pressing its buttons, and checks the player's Quarks, the state of
 * the window and the look of the quest button. xUnit makes a new instance for each test, so the
 * shared interface begins a fresh game each time, with the quests before
 * quest_halvik_vantor_six_number claimed. A test marks missions as completed, through Finish or
 * directly, opens the window and presses a button in a row found by its index. Tests that need a
 * later point in the story start their own ShownInterface from Begin.
 */
namespace Quenvell.Tests;

public sealed class QuestWindowTest : IDisposable
{
    private readonly ShownInterface _interface = new(Begin(BegunStory.QuestsBefore(QuestTypeEnum.quest_halvik_vantor_six_number)));

    private PlayedGame Game => _interface.Game;

    private ScrollView List => _interface.Find<ScrollView>(WindowTypeEnum.QuestWindow, "Quests");

    /// <summary>
    /// Looked up anew at each access, so after a quest is finished this is the section that has
    /// moved to the top, not the old one.
    /// </summary>
    private Section Quest => List.Find<ItemList>("Rows").Rows.First().Get<Section>()!;

    private Panel QuestButton => (Panel)Game.Get<UIManager>().GetUIReference(UITypeEnum.QuestButton)!;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void The_last_claim_of_a_quest_offers_its_reward_and_that_opens_the_next_quest()
    {
        _interface.Open(WindowTypeEnum.QuestWindow);
        var first = Title();
        Finish(MissionIDTypeEnum.Quest001Mission01, MissionIDTypeEnum.Quest001Mission02, MissionIDTypeEnum.Quest001Mission03);
        // The balance is read after the missions are completed, so the difference below comes from
        // the claims alone.
        var quarks = Game.Owned(ResourceTypeEnum.Quark);
        // The order matters: rows 0 to 2 are the missions, and the fourth row can be claimed once
        // they are. Together they pay 20 + 30 + 40 + 100 = 190.
        for (var row = 0; row < 4; row++) Press(row, "ClaimButton");
        Assert.Equal(quarks + 20 + 30 + 40 + 100, Game.Owned(ResourceTypeEnum.Quark));
        Assert.True(_interface.IsOpen(WindowTypeEnum.QuestWindow));
        Assert.NotEqual(first, Title());
    }

    [Fact]
    public void An_open_mission_counts_and_cannot_be_claimed_yet()
    {
        _interface.Open(WindowTypeEnum.QuestWindow);
        // 7 of the 20 Quarks leave the mission open, so its button is visible but doesn't react.
        Game.Fire(ResourcesSignal.Add(new() { [ResourceTypeEnum.Quark] = 7 }));
        Game.Tick(2);
        var row = Quest.Rows.Rows.First();
        var claim = row.Find<Button>("ClaimButton");
        Assert.Equal(("7 <small>/ 20</small>", true, false), (row.Find<Label>("ProgressText").Text, claim.ActiveInTree, claim.Interactable));
    }

    [Fact]
    public void A_folded_quest_is_unfolded_when_the_window_opens_again()
    {
        _interface.Open(WindowTypeEnum.QuestWindow);
        _interface.Press(Quest.Object.Find<Button>("Head"));
        Assert.False(Quest.Object.Get<Fold>()!.IsOpen);
        Game.Fire(WindowSignal.Close(WindowTypeEnum.QuestWindow));
        _interface.Open(WindowTypeEnum.QuestWindow);
        Assert.True(Quest.Object.Get<Fold>()!.IsOpen);
    }

    [Fact]
    public void A_reward_in_a_long_quest_is_shown_whole()
    {
        using var later = new ShownInterface(Begin(BegunStory.QuestsBefore(QuestTypeEnum.quest_the_first_star)));
        later.Game.Host.Stage.Screen = new Vector2(960, 540);
        // The fifth mission is ready while the earlier ones aren't marked here, so the window has
        // to bring a row further down into view.
        later.Game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest007Mission05)!.IsCompleted = true;
        later.Open(WindowTypeEnum.QuestWindow);
        var list = later.Find<ScrollView>(WindowTypeEnum.QuestWindow, "Quests");
        later.Game.Play(1);
        var ready = (Widget)list.GetAllInChildren<Goal>().First(static goal => goal.State == GoalStateEnum.Ready).Object;
        // The upper limit leaves room for the goal's own height. In a list from 100 to 400, a goal
        // 60 high may begin at 340 at the latest, or its lower edge would be cut off.
        Assert.InRange(ready.ScreenBox.Y, list.ScreenBox.Y, list.ScreenBox.Bottom - ready.ScreenBox.Height);
    }

    [Fact]
    public void The_quest_button_is_golden_while_a_reward_waits()
    {
        Game.Play(1);
        // The look without a waiting reward is the measure for both comparisons: it must change
        // after the mission is done, and come back after the claim.
        var plain = QuestButton.Fill;
        Finish(MissionIDTypeEnum.Quest001Mission01);
        Game.Play(1);
        Assert.NotEqual(plain, QuestButton.Fill);
        _interface.Open(WindowTypeEnum.QuestWindow);
        Press(0, "ClaimButton");
        Game.Fire(new CloseAllWindowsSignal());
        Game.Play(1);
        Assert.Equal(plain, QuestButton.Fill);
    }

    [Fact]
    public void The_quest_button_does_not_count_epochs()
    {
        using var later = new ShownInterface(Begin(
            BegunStory.QuestsBefore(QuestTypeEnum.quest_automate_introduction),
            MissionIDTypeEnum.Quest003Mission01, MissionIDTypeEnum.Quest003Mission02, MissionIDTypeEnum.Quest003Mission03,
            MissionIDTypeEnum.Quest003Mission04));
        later.Game.Play(1);
        Assert.False(((Widget)later.Game.Get<UIManager>().GetUIReference(UITypeEnum.QuestButton)!).Find("ProgressText")!.Active);
    }

    [Fact]
    public void A_mission_that_is_done_outside_leads_out_of_the_window_after_its_claim()
    {
        using var later = new ShownInterface(Begin(BegunStory.QuestsBefore(QuestTypeEnum.quest_playable_area)));
        foreach (var mission in later.Game.Get<QuestMediator>().GetQuestByType(QuestTypeEnum.quest_playable_area)!.MissionDataList)
            mission.IsCompleted = true;
        later.Open(WindowTypeEnum.QuestWindow);
        // Each pair holds a row to claim and whether the window is still open afterwards: the
        // claim in row 0 keeps it open, the one in row 2 closes it.
        foreach (var (row, isOpen) in ((int, bool)[])[(0, true), (2, false)])
        {
            // The list is found again in each round, so that no row from before the previous claim
            // is pressed.
            var list = later.Find<ScrollView>(WindowTypeEnum.QuestWindow, "Quests").Find<ItemList>("Rows");
            later.Game.Play(1);
            later.Press(list.Rows.First().Get<Section>()!.Rows.Rows.ElementAt(row).Find<Button>("ClaimButton"));
            Assert.Equal(isOpen, later.IsOpen(WindowTypeEnum.QuestWindow));
        }

        later.Game.Play(1);
        // The window that closed itself must still open from the quest button.
        later.Press((Widget)later.Game.Get<UIManager>().GetUIReference(UITypeEnum.QuestButton)!);
        Assert.True(later.IsOpen(WindowTypeEnum.QuestWindow));
    }

    [Fact]
    public void A_video_doubles_a_reward_and_its_experience()
    {
        Finish(MissionIDTypeEnum.Quest001Mission02);
        _interface.Open(WindowTypeEnum.QuestWindow);
        // Listening begins after Finish, so the one signal expected below belongs to the claim.
        var (quarks, experience) = (Game.Owned(ResourceTypeEnum.Quark), Game.Listen<ExperienceSignal>());
        Press(1, "AdButton");
        Game.HearOut();
        Game.Play(3);
        // The mission in row 1 pays 30, so the video makes it 60 Quarks, and the single experience
        // signal carries 60 too.
        Assert.Equal((quarks + 2 * 30, 60), (Game.Owned(ResourceTypeEnum.Quark), Assert.Single(experience).Experience));
    }

    [Fact]
    public void Every_mission_can_be_read_beside_its_rewards()
    {
        // Unlocking all quests puts their missions into the window, so that the check covers more
        // than the quest at hand.
        foreach (var quest in Game.Get<QuestManager>().GetQuestDataList()) quest.Locked = false;
        _interface.Open(WindowTypeEnum.QuestWindow);
        Game.Tick(30);
        // Comparing the joined findings with an empty string prints them all when the test fails.
        Assert.Equal("", string.Join("\n", CanvasCheck.Find((Widget)Game.FindWindow(WindowTypeEnum.QuestWindow).Object)));
    }

    private static TestBindings Begin(List<QuestTypeEnum> claimed, params List<MissionIDTypeEnum> completed) => BegunStory.From(new NewGameSO
    {
        FinishedTutorials = NewGameSO.PastLessons.FinishedTutorials, UnlockedFeatures = [UITypeEnum.QuestButton],
        ClaimedQuests = claimed, CompletedMissions = completed,
    });

    private string Title() => Quest.Object.Find<Label>("Title").Text;

    private void Press(int row, string button) => _interface.Press(Quest.Rows.Rows.ElementAt(row).Find<Button>(button));

    /// <summary>
    /// Setting the flag alone tells nobody, so the signal follows once all missions are marked, and
    /// two ticks let the game react.
    /// </summary>
    private void Finish(params MissionIDTypeEnum[] missions)
    {
        foreach (var mission in missions) Game.Get<QuestMediator>().GetMissionByType(mission)!.IsCompleted = true;
        Game.Fire(new QuestProgressSignal());
        Game.Tick(2);
    }
}
