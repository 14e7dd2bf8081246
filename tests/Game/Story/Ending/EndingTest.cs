namespace Quenvell.Tests;

public sealed class EndingTest
{
    private static readonly QuestFinishSignal LastQuest = new() { QuestType = QuestTypeEnum.quest_primordial_civilization };

    [Fact]
    public void Only_the_last_quest_ends_the_story()
    {
        using var shown = new ShownInterface();
        shown.Open(WindowTypeEnum.UpgradesWindow);
        shown.Signal(new QuestFinishSignal { QuestType = QuestTypeEnum.quest_the_first_planet });
        Assert.Equal((true, false), (shown.IsOpen(WindowTypeEnum.UpgradesWindow), shown.IsOpen(WindowTypeEnum.GameStatementWindow)));
        shown.Signal(LastQuest);
        Assert.Equal((false, true), (shown.IsOpen(WindowTypeEnum.UpgradesWindow), shown.IsOpen(WindowTypeEnum.GameStatementWindow)));
    }

    /// <summary>The player is in a solar system, and their only civilization lives elsewhere.</summary>
    [Fact]
    public void The_last_words_can_be_read_and_then_the_game_goes_on()
    {
        using var game = ThirdWeekGame.Grow();
        var holds = $"{game.Get<PlayerHolds>()}";
        var findings = new List<string>();
        game.Fire(LastQuest);
        var window = game.FindWindow(WindowTypeEnum.GameStatementWindow);
        var playOn = (Button)window.Object.Find("Button")!;
        for (var second = 0; !playOn.Active && second < 40; second++)
        {
            game.Host.Stage.Screen = second % 2 == 0 ? new(800, 450) : new(1280, 1024);
            game.Play(1);
            findings.AddRange(CanvasCheck.Find(window.Widget));
            game.Fire(new CloseAllWindowsSignal());
        }

        Assert.Empty(findings);
        game.Press(playOn);
        game.Play(2);
        Assert.Equal((false, holds, false), (window.IsOpen, $"{game.Get<PlayerHolds>()}", game.Get<Stage>().Main!.IsAlone));
        Assert.Empty(game.Log.Warnings);
    }

    /// <summary>The player can also ask for the ending at any time.</summary>
    [Fact]
    public void The_ending_comes_again_after_the_last_loose_end()
    {
        using var shown = new ShownInterface(BegunStory.Told);
        shown.Open(WindowTypeEnum.QuestWindow);
        shown.Signal(new LooseEndsTiedSignal());
        shown.Game.Play(6);
        Assert.False(shown.IsOpen(WindowTypeEnum.GameStatementWindow)); // The player is still reading.
        shown.Signal(new LooseEndsTiedSignal());
        shown.Signal(new CloseAllWindowsSignal());
        shown.Game.Play(3);
        Assert.True(shown.IsOpen(WindowTypeEnum.GameStatementWindow));
        var playOn = shown.Find<Button>(WindowTypeEnum.GameStatementWindow, "Button");
        shown.Game.PlayUntil(() => playOn.Active);
        shown.Press(playOn);
        shown.Game.Play(10);
        Assert.False(shown.IsOpen(WindowTypeEnum.GameStatementWindow)); // The ending doesn't come twice by itself.
        shown.Open(WindowTypeEnum.QuestWindow);
        shown.Press(shown.Find<Button>(WindowTypeEnum.QuestWindow, "EndingButton"));
        Assert.Equal((true, false), (shown.IsOpen(WindowTypeEnum.GameStatementWindow), shown.IsOpen(WindowTypeEnum.QuestWindow)));
    }

    /// <summary>The quest window promises this title for the last loose end.</summary>
    [Fact]
    public void Not_everybody_is_home_before_the_last_loose_end_even_if_all_peoples_are_met()
    {
        using var shown = new ShownInterface(BegunStory.Told);
        foreach (var people in shown.Game.Get<CivilizationsSO>().Civilizations.Keys)
            shown.Game.Get<CivilizationMediator>().GetDataFromSave().Add(new CivilizationData { UID = $"{people}", CivilizationType = people });
        shown.Signal(new GameStatementSignal());
        shown.Game.Play(3);
        Assert.Equal("Somebody is home", shown.Find<Label>(WindowTypeEnum.GameStatementWindow, "Title").Text);
    }

    [Fact]
    public void Muon_has_the_last_word_once_the_window_is_gone_and_then_nothing_opens()
    {
        using var shown = new ShownInterface();
        bool? isOpen = null;
        shown.Game.Get<SignalBus>().Subscribe<DialogueSignal>(_ => isOpen = shown.IsOpen(WindowTypeEnum.GameStatementWindow), new Lifetime());
        shown.Signal(LastQuest);
        var playOn = shown.Find<Button>(WindowTypeEnum.GameStatementWindow, "Button");
        shown.Game.PlayUntil(() => playOn.Active);
        shown.Press(playOn);
        shown.Game.Play(2);
        Assert.False(isOpen);
        shown.Game.PlayUntil(() => !shown.Game.Get<ConversationInput>().IsTalking);
        shown.Game.Play(20);
        Assert.False(shown.Game.Get<WindowsModel>().HidesWorld);
    }

    [Fact]
    public void The_last_claim_announces_the_ending_and_cannot_happen_in_passing()
    {
        using var shown = new ShownInterface(BegunStory.From(NewGameSO.PastLessons));
        var game = shown.Game;
        var quests = game.Get<QuestMediator>().GetQuests();
        foreach (var quest in quests) (quest.Claimed, quest.Locked) = (quest != quests[^1], false);
        foreach (var mission in quests[^1].MissionDataList)
            (mission.CurrentTargetMissionValue, mission.IsCompleted) = (mission.Settings.TargetMissionValue, true);

        game.Fire(new QuestProgressSignal());
        var button = game.Scene(SceneTypeEnum.UI).Find<Button>("QuestButton");
        game.Tick(2);
        game.Press(button);
        game.Play(2);
        Assert.False(shown.IsOpen(WindowTypeEnum.GameStatementWindow));
        Assert.Equal("Claim, and see the ending", button.Find<Label>("NoteText").Text);
        game.Press(button);
        game.Play(1);
        Assert.True(shown.IsOpen(WindowTypeEnum.GameStatementWindow));
    }

    [Fact]
    public void Another_window_can_open_over_the_ending()
    {
        using var shown = new ShownInterface();
        shown.Signal(LastQuest);
        shown.Game.Play(3);
        shown.Open(WindowTypeEnum.UpgradesWindow);
        shown.Game.Play(1);
        Assert.Equal((true, true), (shown.IsOpen(WindowTypeEnum.GameStatementWindow), shown.IsOpen(WindowTypeEnum.UpgradesWindow)));
        Assert.Empty(shown.Game.Log.Warnings);
    }

    [Fact]
    public void Last_words_that_were_interrupted_stay_on_the_quest_button_until_the_player_plays_on()
    {
        using var shown = new ShownInterface(BegunStory.From(NewGameSO.PastLessons));
        shown.Signal(LastQuest);
        foreach (var isHeardOut in (bool[])[false, true])
        {
            if (isHeardOut)
            {
                var playOn = shown.Find<Button>(WindowTypeEnum.GameStatementWindow, "Button");
                shown.Game.PlayUntil(() => playOn.Active);
                shown.Press(playOn);
            }

            shown.Restart();
            shown.Game.Play(11);
            Assert.False(shown.IsOpen(WindowTypeEnum.GameStatementWindow)); // The player may have other plans now.
            shown.Game.Press(shown.Game.Scene(SceneTypeEnum.UI).Find<Button>("QuestButton"));
            shown.Game.Play(1);
            Assert.Equal(!isHeardOut, shown.IsOpen(WindowTypeEnum.GameStatementWindow));
        }
    }
}
