/*
 * Checks the answers that the guide gives from its own notes, without any chat service. Questions
 * in a player's words must reach the right topic, and directions must agree with where the
 * buildings really stand. An unknown word must not bring the same reply twice in a row.
 */
namespace Quenvell.Tests;

public sealed class GuideNotesTest
{
    /// <summary>
    /// Capitals and punctuation in a question must not matter, as the first case shows. The last
    /// one expects the player's present goal, which a game with nothing done yet makes predictable.
    /// </summary>
    [Theory]
    [InlineData("Are quark COLOURS really red, green...", "Quark colours aren't colours")]
    [InlineData("Tell me about the Planck epoch", "There is one moment that physics cannot see into: the very first.")]
    [InlineData("how do I build a star?", "Fly to a star site")]
    [InlineData("How do I get electrons?", "Quarks gather in gravity fields, and electrons in the atom layer.")]
    [InlineData("What should I do next?", "\"Bring quarks home\". ")]
    public void The_topic_with_the_most_words_answers(string question, string answer)
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        Assert.StartsWith(answer, game.Get<GuideNotes>().Answer(question), StringComparison.Ordinal);
    }

    [Fact]
    public void The_guide_and_the_missions_know_on_which_side_of_the_singularity_a_building_is()
    {
        using var game = new PlayedGame();
        var missions = game.Get<QuestsSO>().QuestsSOList.SelectMany(static quest => quest.MissionSOList).ToList();
        Assert.All(game.Get<StructureSitesSO>().Sites.Values, site =>
        {
            // The distance along the camera's right axis decides the word: 25 is right, -25 is
            // left, and all from -20 to 20 counts as below. A moved site thus needs both its note
            // and its mission text changed.
            var right = Vector3.Dot(site.Position, CameraGround.Right);
            var side = right > 20 ? "right of" : right < -20 ? "left of" : "below";
            Assert.Contains(side, game.Get<GuideNotes>().Answer($"Where is the {site.StructureName}?"), StringComparison.Ordinal);
            Assert.Contains(
                side, missions.Find(mission => mission.TargetMissionStructureType == site.Structure)!.MissionDescription, StringComparison.Ordinal);
        });
    }

    [Fact]
    public void The_guide_admits_not_to_know_something_in_other_words_each_time()
    {
        using var game = new PlayedGame();
        var notes = game.Get<GuideNotes>();
        // The array fixes the twelve answers; a lazy query would ask again each time it was walked
        // through. Only neighbours are compared, so a wording may return later.
        var answers = Enumerable.Range(0, 12).Select(_ => notes.Answer("xyzzy")).ToArray();
        Assert.All(answers.Zip(answers.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));
    }
}
