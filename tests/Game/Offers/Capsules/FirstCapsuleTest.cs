/*
 * Plays a script in which a player without any blueprint builds the collider and is led to a first
 * capsule. The starting state comes from NewGameSO.PastLessons, less the lessons and the quest
 * that would have dealt with this already.
 */
namespace Quenvell.Tests;

public sealed class FirstCapsuleTest
{
    /// <summary>The collider needs a blueprint, and the first one comes from a capsule.</summary>
    [Fact]
    public void A_player_who_comes_to_the_collider_without_a_blueprint_is_led_to_one()
    {
        var past = NewGameSO.PastLessons;
        using var game = new ScriptedGame(new NewGameSO
        {
            FinishedTutorials = [.. past.FinishedTutorials.Except([TutorialTypeEnum.HadronColliderTutorial, TutorialTypeEnum.SchrodingerBoxTutorial])],
            ClaimedQuests = [.. past.ClaimedQuests.Except([QuestTypeEnum.quest_dirizozud])],
            UnlockedFeatures = past.UnlockedFeatures,
        });
        // The script runs from top to bottom, and the waits give the screens time to follow. At
        // the end the capsule must be used up and Carbon12 known, so a capsule that was paid but
        // never opened fails too.
        game.Play("""
            begin
            debug 10k of each
            debug Atom
            wait 8
            open HadronColliderStructure
            fly to HadronColliderStructure
            until built HadronColliderStructure = 1 within 60
            wait 6
            press OpenButton
            wait 1
            learn 60
            until shown BackgroundButton within 5
            wait 1
            press BackgroundButton
            wait 0.4
            press BackgroundButton
            wait 0.4
            press BackgroundButton
            wait 1
            press ReturnButton
            wait 1
            expect wallet SchrodingerCapsuleBlueprint = 0
            expect known Carbon12 = 1
            """);
    }
}
