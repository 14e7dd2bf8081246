using static Quenvell.Data.MissionIDTypeEnum;
using static Quenvell.Data.QuestTypeEnum;
using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Tests;

public sealed class PendingTutorialsTest
{
    public static TheoryData<TutorialTypeEnum, NewGameSO> Cases() => new()
    {
        { TutorialTypeEnum.None, new() },
        { SummaryIntroductionTutorial, new() { CompletedMissions = [Quest002Mission02, Quest005Mission06] } },
        { ExpeditionsTutorial, new() { CompletedMissions = [Quest002Mission02, Quest005Mission06], FinishedTutorials = [SummaryIntroductionTutorial] } },
        { TutorialTypeEnum.None, new() { CompletedMissions = [Quest005Mission05] } },
        { TravelToAtomLayerTutorial, new() { ClaimedQuests = [quest_equations, quest_travel_to_the_atomic_scale], CompletedMissions = [Quest002Mission02] } },
        { TutorialTypeEnum.None, new() { ClaimedQuests = [quest_travel_to_the_atomic_scale], CompletedMissions = [Quest005Mission01] } },
        { TravelToSpaceLayerTutorial, new() { CompletedMissions = [Quest007Mission02] } },
        { TutorialTypeEnum.None, new() { CompletedMissions = [Quest007Mission02], ClaimedQuests = [quest_the_first_star] } },
    };

    [Theory]
    [MemberData(nameof(Cases), DisableDiscoveryEnumeration = true)]
    public void A_tutorial_is_due_from_its_reason_until_it_is_done(TutorialTypeEnum due, NewGameSO past)
    {
        using var game = new PlayedGame(BegunStory.From(past));
        Assert.Equal(due, game.Get<PendingTutorials>().Find());
    }

    [Fact]
    public void The_game_scene_asks_for_due_lessons_and_notes_a_player_who_leaves_before_having_learned_to_fly()
    {
        using var game = new PlayedGame(new TestBindings(bind =>
        {
            bind.Given(new NewGameSO { CompletedMissions = [Quest007Mission02] });
            bind.Given(new FirebaseManager.Settings { LogsEvents = true });
        }));
        var asked = game.Listen<TutorialSignal>();
        game.OpenGameScene();
        Assert.Equal([TravelToSpaceLayerTutorial, WelcomeTutorial], asked.Select(signal => signal.TutorialTypeToPlay));

        game.Host.Pause();
        game.Do(() => game.Get<TutorialManager>().AddElementToSave(new TutorialData { TutorialType = WelcomeTutorial }));
        game.Host.Pause();
        Assert.EndsWith(" player_left_game_during_welcome_tutorial", Assert.Single(File.ReadAllLines(Path.Combine(game.Host.Folders.Settings, "events.log"))));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_lesson_about_a_part_of_the_HUD_waits_until_the_story_has_opened_that(bool isOpen)
    {
        var past = new NewGameSO
        {
            FinishedTutorials = [WelcomeTutorial],
            CompletedMissions = [Quest002Mission02],
            ClaimedQuests = isOpen ? [quest_halvik_vantor_six_number, quest_equations] : [],
        };
        using var shown = new ShownInterface(BegunStory.From(past));
        shown.Signal(new TutorialSignal(SummaryIntroductionTutorial));
        Assert.Equal(isOpen, shown.Game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Fact]
    public void A_claim_that_teaches_nothing_leaves_the_way_free_for_other_lessons()
    {
        using var shown = BeforeDailyTasks(Quest004Mission01);
        var asked = shown.Game.Listen<TutorialSignal>();
        // No lesson starts while the player reads the billboard of a building.
        var billboard = shown.Game.Scene(SceneTypeEnum.UI).GetAllInChildren<MachineBillboardDiegetic>().First().Object;
        billboard.Get<Pin>()!.Point = new Vector3(100, 0, 0);
        billboard.Active = true;
        shown.Signal(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        shown.Signal(new MissionCompleteSignal { MissionIdType = Quest003Mission01 });
        shown.Game.Play(32);
        Assert.Empty(asked);
        billboard.Active = false;
        shown.Game.Play(3);
        Assert.Empty(asked);
        // No lesson starts while the player looks for a place to build.
        shown.Open(WindowTypeEnum.StructurePlacementWindow);
        shown.Game.Play(12);
        Assert.Empty(asked);
        shown.Signal(WindowSignal.Close(WindowTypeEnum.StructurePlacementWindow));
        // No lesson starts while the med pod heals the player.
        var pod = GameEntityTypeEnum.HealingStructure;
        shown.Signal(new GameEntityProximityDetectionSignal { GameEntityType = pod, DetectionActionType = GameEntityProximityDetectionActionTypeEnum.Enter });
        shown.Game.Play(12);
        Assert.Empty(asked);
        shown.Signal(new GameEntityProximityDetectionSignal { GameEntityType = pod, DetectionActionType = GameEntityProximityDetectionActionTypeEnum.Exit });
        // The lesson starts when the player has been free for a while.
        shown.Game.Play(7);
        Assert.Equal(DailyTasksTutorial, Assert.Single(asked).TutorialTypeToPlay);
    }

    [Fact]
    public void A_new_button_is_not_explained_while_players_do_what_they_came_back_for()
    {
        using var shown = BeforeDailyTasks(Quest004Mission01);
        var asked = shown.Game.Listen<TutorialSignal>();
        shown.Signal(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        shown.Game.Play(25);
        shown.Signal(new GamePauseSignal { Since = shown.Game.Get<TimeProvider>().GetUtcNow() });
        shown.Game.Play(25);
        Assert.Empty(asked);
        shown.Game.Play(10);
        Assert.Equal(DailyTasksTutorial, Assert.Single(asked).TutorialTypeToPlay);
    }

    [Fact]
    public void Lessons_about_new_buttons_leave_the_player_in_peace_for_minutes()
    {
        using var shown = new ShownInterface(BegunStory.From(new NewGameSO
        {
            FinishedTutorials = [.. Enum.GetValues<TutorialTypeEnum>().Except([TutorialTypeEnum.None, DailyTasksTutorial, CompendiumIntroductionTutorial])],
            CompletedMissions = [Quest004Mission01],
            ClaimedQuests = [quest_complete_the_automation],
        }));
        var lessons = shown.Game.Get<TutorialManager>();
        shown.Signal(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        shown.Game.PlayUntil(() => shown.Game.Get<HighlightModel>().IsOn);
        shown.Game.Play(2);
        shown.Type(Key.Escape);
        Assert.False(lessons.IsTutorialStarted);
        shown.Game.Play(240);
        Assert.False(lessons.IsTutorialStarted);
        shown.Game.Play(70);
        Assert.True(lessons.IsTutorialStarted);
    }

    /// <summary>The exceptions begin in windows that need their button, or in a sector without any region.</summary>
    [Fact]
    public void A_lesson_is_over_when_the_player_has_done_without_it_what_it_asks_for()
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { CompletedMissions = [.. Enum.GetValues<MissionIDTypeEnum>()] }));
        var left = game.Get<TutorialsSO>().Tutorials.Where(static lesson => !lesson.Value.TeachesButton && lesson.Value.TutorialSteps.Exists(
            static step => step is { UIElements.Count: > 0, HighlightTime: 0, Teaches: UITypeEnum.None })).Select(static lesson => lesson.Key);
        Assert.Equal(
            [MemoryGameSummaryWindowRefillEntriesTutorial, MemoryGameWindowRefillEntriesTutorial, SchrodingerBoxTutorial, StarburstRegionCenterTutorial,
                CivilizationConfigurationBuildTutorial, MixerSchrodingerBoxTutorial],
            left.Where(lesson => !game.Get<TutorialManager>().IsTutorialDone(lesson)).Order());
    }

    [Theory]
    [InlineData(0.5, false, false)]
    [InlineData(1.5, true, false)]
    [InlineData(3, true, true)]
    public void Flying_on_leaves_a_new_button_for_later_unless_the_player_has_seen_it(double seconds, bool isLit, bool isByMouse)
    {
        using var shown = BeforeDailyTasks();
        var (lessons, lit) = (shown.Game.Get<TutorialManager>(), shown.Game.Listen<HighlightElementSignal>());
        shown.Game.Fire(new TutorialSignal(DailyTasksTutorial));
        shown.Game.Play(seconds);
        Assert.Equal((true, isLit), (lessons.IsTutorialStarted, lit.Exists(static signal => signal.IsHighlighted)));
        if (isByMouse) shown.Game.Host.Give(new InputEvent(InputEventKind.PointerDown, Key.MouseLeft, new Vector2(600, 400)));
        else shown.Game.Do(() => shown.Game.Get<CameraModel>().InvokeJoystickMovePerformed(Vector2.UnitX));
        shown.Game.Tick(2);
        Assert.Equal((false, false), (lessons.IsTutorialStarted, shown.Game.Get<HighlightModel>().IsOn));
        Assert.Equal(isLit, lessons.IsTutorialDone(DailyTasksTutorial));
    }

    private static ShownInterface BeforeDailyTasks(params MissionIDTypeEnum[] missions) => new(BegunStory.From(new NewGameSO
    {
        FinishedTutorials = [.. Enum.GetValues<TutorialTypeEnum>().Except([TutorialTypeEnum.None, DailyTasksTutorial])],
        CompletedMissions = [.. missions],
    }));
}
