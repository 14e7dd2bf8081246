/*
 * Checks which lesson PendingTutorials finds for a given past, and what the game scene does with
 * it. The cases pair a past with the lesson due, or None, and each starts its own game. The second
 * test follows the requests when the scene opens, and the log when the game is paused.
 */
using static Quenvell.Data.MissionIDTypeEnum;
using static Quenvell.Data.QuestTypeEnum;
using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Tests;

public sealed class PendingTutorialsTest
{
    /// <summary>
    /// A lesson's reason is tried with and without what ends it. Quest002Mission02 and
    /// Quest005Mission05 make the summary lesson due, and once that is finished the same missions
    /// lead to the expeditions. Quest007Mission02 calls for the journey to space, unless
    /// quest_the_first_star is already claimed.
    /// </summary>
    public static TheoryData<TutorialTypeEnum, NewGameSO> Cases() => new()
    {
        { TutorialTypeEnum.None, new() },
        { SummaryIntroductionTutorial, new() { CompletedMissions = [Quest002Mission02, Quest005Mission05] } },
        { ExpeditionsTutorial, new() { CompletedMissions = [Quest002Mission02, Quest005Mission05], FinishedTutorials = [SummaryIntroductionTutorial] } },
        { TutorialTypeEnum.None, new() { CompletedMissions = [Quest005Mission04] } },
        {
            TravelToAtomLayerTutorial,
            new() { ClaimedQuests = [quest_equations, quest_travel_to_the_atomic_scale], CompletedMissions = [Quest002Mission02] }
        },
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
        // Listening has to begin before the scene opens, as the requests are sent while it does.
        var asked = game.Listen<TutorialSignal>();
        game.OpenGameScene();
        Assert.Equal([TravelToSpaceLayerTutorial, WelcomeTutorial], asked.Select(signal => signal.TutorialTypeToPlay));

        // This pause writes the one line expected in the log. The second comes after the welcome
        // lesson is recorded, and must add none.
        game.Host.Pause();
        game.Do(() => game.Get<TutorialManager>().AddElementToSave(new TutorialData { TutorialType = WelcomeTutorial }));
        game.Host.Pause();
        Assert.EndsWith(" player_left_game_during_welcome_tutorial", Assert.Single(File.ReadAllLines(Path.Combine(game.Host.Folders.Settings, "events.log"))));
    }
}
