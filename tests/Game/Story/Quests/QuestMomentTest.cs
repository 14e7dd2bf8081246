/*
 * These tests watch the QuestDone banner and what surrounds it: when it appears, what it says,
 * when it stays away and how rewards fly to the balances. They run the game with its interface
 * shown, send the signals of a claim and let time pass with Play before looking. Timing and open
 * windows are part of what is tested, so the order of opening, signalling, playing and closing
 * matters.
 */
namespace Quenvell.Tests;

public sealed class QuestMomentTest
{
    [Fact]
    public void A_finished_quest_is_celebrated_with_the_next_one_but_the_last_leaves_that_to_the_ending()
    {
        using var shown = new ShownInterface();
        var game = shown.Game;
        var quests = shown.Game.Get<QuestMediator>().GetQuests();
        var banner = game.Scene(SceneTypeEnum.UI).Find("QuestDone")!;
        // Clearing all claims leaves a next quest to name after the first. Before the last quest
        // all are claimed, so there is none, and the banner must stay hidden.
        foreach (var quest in quests) quest.Claimed = false;
        Finish(quests[0]);
        Assert.Equal(
            (true, "A place for dice", "Next: One throw decides what holds your universe together."),
            (banner.Active, banner.Find<Label>("Title").Text, banner.Find<Label>("Next").Text));
        // The 1500 hydrogen from the signal, in the short form for large numbers.
        Assert.Equal("+1.5k", banner.Find<Label>("Text").Text);
        // Gives the first banner time to go, so that the last assertion cannot mistake it for a
        // new one.
        game.Play(5);
        foreach (var quest in quests) quest.Claimed = true;
        Finish(quests[^1]);
        Assert.False(banner.Active);

        // The quest finishes while its window is open, and the banner is looked for only after the
        // windows are closed. The short play at the end gives it time to appear.
        void Finish(QuestData quest)
        {
            shown.Open(WindowTypeEnum.QuestWindow);
            quest.Claimed = true;
            game.Fire(new QuestFinishSignal
            {
                QuestType = quest.QuestTypeEnum,
                Reward = new Dictionary<ResourceTypeEnum, double> { [ResourceTypeEnum.Hydrogen] = 1500 },
            });
            game.Play(2);
            shown.Signal(new CloseAllWindowsSignal());
            game.Play(0.5);
        }
    }

    /// <summary>
    /// In the first case nothing stands in the way. In the second the shop covers the screen for 4
    /// seconds, and the news is too old afterwards. In the third the quest window is open when the
    /// reward is claimed, so it has been read there.
    /// </summary>
    [Theory]
    [InlineData(false, 0, true)]
    [InlineData(false, 4, false)]
    [InlineData(true, 0, false)]
    public void A_claimed_reward_is_celebrated_at_once_or_not_at_all_and_never_if_the_player_has_read_it_in_a_window(
        bool isInWindow, int secondsElsewhere, bool isCelebrated)
    {
        using var shown = new ShownInterface();
        if (isInWindow) shown.Open(WindowTypeEnum.QuestWindow);
        shown.Signal(new TriumphSignal("2 OF 10", "", "") { Reward = new Dictionary<ResourceTypeEnum, double> { [ResourceTypeEnum.Tachyon] = 5 } });
        if (secondsElsewhere > 0)
        {
            shown.Open(WindowTypeEnum.ShopWindow);
            shown.Game.Play(secondsElsewhere);
        }

        shown.Signal(new CloseAllWindowsSignal());
        shown.Game.Play(2);
        Assert.Equal(isCelebrated, shown.Game.Scene(SceneTypeEnum.UI).Find("QuestDone")!.Active);
    }

    [Fact]
    public void A_text_disappears_when_it_is_no_longer_true()
    {
        using var shown = new ShownInterface();
        var banner = shown.Game.Scene(SceneTypeEnum.UI).Find("QuestDone")!;
        var isPast = false;
        // The function reads the local variable at each call, so setting isPast later changes the
        // answer for a banner that is already showing.
        shown.Signal(new TriumphSignal("A STAR IS BORN", "", "") { IsPast = () => isPast });
        shown.Game.Play(2);
        Assert.True(banner.Active);
        isPast = true;
        shown.Game.Tick(2);
        Assert.False(banner.Active);
    }

    [Theory]
    [InlineData(QuestTypeEnum.quest_equations)]
    [InlineData(QuestTypeEnum.quest_primordial_civilization)]
    public void Each_reward_flies_to_the_balances_once(QuestTypeEnum type)
    {
        using var shown = new ShownInterface(BegunStory.NewGame([]));
        var game = shown.Game;
        var rewards = shown.Game.Get<QuestRewards>();
        // Leaves the tested quest as the only unclaimed one and completes its missions, so all
        // rewards waiting come from it.
        foreach (var quest in game.Get<QuestMediator>().GetQuests())
        {
            quest.Claimed = quest.QuestTypeEnum != type;
            quest.Locked = false;
            foreach (var mission in quest.MissionDataList)
            {
                mission.IsCompleted = true;
                mission.CurrentTargetMissionValue = 1_000;
            }
        }

        // Taken before the claim, because afterwards these rewards no longer wait.
        var promised = rewards.Count().Amounts.Keys.Order().ToArray();
        var flights = game.Listen<UIFXPlayRewardSignal>();
        game.Do(() => rewards.TryTake(game.Scene(SceneTypeEnum.UI).Find<Widget>("Quests")));
        game.Play(6);
        // Compares sorted lists and not sets, so a resource that flies twice makes the list too
        // long and fails the test.
        Assert.Equal(promised, flights.SelectMany(static flight => flight.Resources).Order());
    }

    [Fact]
    public void A_quest_that_leads_to_a_lesson_is_celebrated_first()
    {
        // Every lesson but one is finished, so the only lesson that can start is the one this
        // quest leads to.
        using var shown = new ShownInterface(BegunStory.From(new NewGameSO
        {
            FinishedTutorials = [.. Enum.GetValues<TutorialTypeEnum>().Where(static lesson => lesson != TutorialTypeEnum.TravelToAtomLayerTutorial)],
            ClaimedQuests = [QuestTypeEnum.quest_halvik_vantor_six_number, QuestTypeEnum.quest_equations, QuestTypeEnum.quest_automate_introduction],
        }));
        var game = shown.Game;
        var lessons = shown.Game.Get<TutorialManager>();
        var quest = game.Get<QuestMediator>().GetQuestByType(QuestTypeEnum.quest_travel_to_the_atomic_scale)!;
        shown.Signal(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        shown.Open(WindowTypeEnum.QuestWindow);
        // Set directly in place of playing the missions; a claim for an unfinished quest would be
        // ignored.
        quest.Completed = true;
        shown.Signal(new QuestClaimedSignal { QuestData = quest });
        // Stops as soon as the banner shows, so the next line checks that very moment. The second
        // wait then makes sure the lesson does follow.
        game.PlayUntil(() => game.Scene(SceneTypeEnum.UI).Find("QuestDone")!.Active);
        Assert.False(lessons.IsTutorialStarted);
        game.PlayUntil(() => lessons.IsTutorialStarted);
    }
}
