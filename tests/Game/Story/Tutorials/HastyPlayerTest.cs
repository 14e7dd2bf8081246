/*
 * Plays two scripts from a prepared beginning in which the lessons outside LessonsInSpace are
 * finished. Each test gives its own lines to Play, which puts them after a shared start that
 * raises the experience and presses NextLayerButton. Both scripts must end with at least one star.
 */
using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Tests;

/// <summary>A player who doesn't wait for the guide makes progress as well.</summary>
public sealed class HastyPlayerTest
{
    /// <summary>
    /// Play counts all other lessons as finished, so a new lesson in space has to be added here to
    /// be taught in these tests.
    /// </summary>
    private static readonly TutorialTypeEnum[] LessonsInSpace =
    [
        TravelToSpaceLayerTutorial, StarburstRegionCenterTutorial, BuildingStarTutorial, StarBuildTutorial, StarLifeTutorial, StarExplosionTutorial,
        StarCoreTutorial,
    ];

    [Fact]
    public void A_player_who_rushes_from_the_plasma_to_space_can_build_their_first_star() => Play("""
        give 3000 Hydrogen
        give 900 Helium
        learn 60
        wait 2
        learn 60
        wait 3
        expect star >= 1
        """);

    /// <summary>
    /// The site lesson must still be open after ten seconds without resources. They are given after
    /// that, and the player flies to the region himself.
    /// </summary>
    [Fact]
    public void A_player_who_arrives_without_resources_hears_of_the_site_once_there_is_one() => Play("""
        learn 60
        wait 10
        expect lesson BuildingStarTutorial = 0
        press CloseButton
        give 3000 Hydrogen
        give 900 Helium
        fly to region
        press StarburstRegionCenterBillboard/Button
        press PopulationIII/Button
        wait 6
        learn 60
        wait 3
        expect star >= 1
        """);

    private static void Play(string script)
    {
        // The quest filter relies on the numeric order of the enum: it takes the values above zero
        // and below quest_the_first_star.
        var past = new NewGameSO
        {
            FinishedTutorials = [.. Enum.GetValues<TutorialTypeEnum>().Except(LessonsInSpace)],
            ClaimedQuests = [.. Enum.GetValues<QuestTypeEnum>().Where(static quest => quest is > 0 and < QuestTypeEnum.quest_the_first_star)],
            CompletedMissions = [MissionIDTypeEnum.Quest007Mission01, MissionIDTypeEnum.Quest007Mission02],
            UnlockedFeatures = NewGameSO.PastLessons.UnlockedFeatures,
        };
        using var game = new ScriptedGame(past);
        // Thirteen lines of 2500 add 32500 experience before the button to the next layer is
        // pressed.
        game.Play($"""
            begin
            {string.Join('\n', Enumerable.Repeat("debug Experience +2500", 13))}
            press NextLayerButton
            wait 12
            learn 60
            wait 20
            {script}
            """);
    }
}
