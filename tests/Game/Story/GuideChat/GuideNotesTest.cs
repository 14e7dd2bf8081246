namespace Quenvell.Tests;

public sealed class GuideNotesTest
{
    [Theory]
    [InlineData("Are quark COLOURS really red, green...", "Quarks come in red, green and blue.")]
    [InlineData("What is a gluon field?", "A gluon field binds the quarks")]
    [InlineData("Tell me about the Planck epoch", "There is one moment that physics cannot see into: the very first. It lasted 10⁻⁴³ seconds. Your")]
    [InlineData("Where is the entropy structure?", "Entropy structure? On the Planck scale, to the lower right of the singularity.")]
    [InlineData("where's dirizozud", "DirizoZud? Among the atoms, far to the upper right of the singularity.")]
    [InlineData("When can I build gravitons?", "Fly to a field", "That opens in 3 chapters, with the reward for \"Solve the first equation\".")]
    [InlineData("how do I get nucleons", "Nucleons? Feed quarks", "That opens with the reward for \"Build the entropy structure\", in this chapter.")]
    [InlineData("Where can I find carbon", "Carbon? Dying stars", "The way there opens in 7 chapters, with the reward for \"Fill the atom epoch\".")]
    [InlineData(
        "how do i make hydrogen sulfide", "Hydrogen sulfide comes from DirizoZud",
        "That opens in 13 chapters, with the reward for \"Upgrade gravity fields\".")]
    [InlineData("what is H2S?", "Hydrogen sulfide? Rotten eggs")]
    [InlineData("Why do nucleons weigh more than their quarks?", "Quarks are only one percent of a nucleon's weight.")]
    [InlineData("what keys are there", "WASD or the arrow keys fly.")]
    [InlineData("why is my graviton full", "A full graviton stops until somebody empties it.")]
    [InlineData("What do the thermobionts want", "They breathe sulfur", "0/130 star cores and any planet.")]
    [InlineData("wher do i get nulceons", "Nucleons? Feed quarks")]
    [InlineData("What can I do with tachyons?", "Tachyons are rare, and would outrun light. They pay for")]
    [InlineData("how do i get more gems", "Levels bring Skipits")]
    [InlineData("who writesthe postcards?", "Postcards? I know nothing")]
    [InlineData("Where are my towns?", "Towns? On your planets")]
    [InlineData("What is an Obsidian Crown?", "Obsidian Crown? Volcanoes")]
    [InlineData("What should I do next?", "\"Bring quarks home\", on the Planck scale: Catch some quarks")]
    public void The_guide_knows_the_topic_of_a_question_and_what_is_still_locked(string question, string beginning, string end = "")
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        var answer = game.Get<GuideNotes>().Answer(question);
        Assert.StartsWith(beginning, answer, StringComparison.Ordinal);
        Assert.EndsWith(end, answer, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("my mission", true)]
    [InlineData("my missoin", true)]
    [InlineData("what shoud i do", true)]
    [InlineData("what is a quakr", false)]
    [InlineData("Where is the entropy structure?", true)]
    [InlineData("How does it heal?", true)]
    [InlineData("How does the universe grow?", true)]
    public void The_guide_leads_to_what_the_question_is_about(string question, bool hasWay)
    {
        using var game = new PlayedGame();
        Assert.Equal(hasWay, game.Get<GuideNotes>().FindWay(question) is not null);
    }

    [Fact]
    public void The_guide_has_an_answer_to_each_suggested_question_and_suggests_them_in_turn_once_the_player_knows_their_subject()
    {
        using var begun = new PlayedGame(BegunStory.Nothing);
        Assert.Equal(
            ["What should I do next?", "Which upgrade is best?", "What can I do while I wait?"], begun.Get<GuideNotes>().Suggest(timesAsked: 0));

        using var game = new PlayedGame(BegunStory.Told);
        var (notes, topics) = (game.Get<GuideNotes>(), game.Get<GuideTopicsSO>());
        Assert.All(topics.Suggestions.Keys, question => Assert.DoesNotContain(notes.Answer(question), topics.Unknown));
        Assert.Equal(topics.Suggestions.Keys, Enumerable.Range(0, topics.Suggestions.Count / 3).SelectMany(notes.Suggest));
    }

    [Fact]
    public void The_guide_admits_not_to_know_something_in_other_words_each_time()
    {
        using var game = new PlayedGame();
        var notes = game.Get<GuideNotes>();
        var answers = Enumerable.Range(0, 12).Select(_ => notes.Answer("xyzzy")).ToArray();
        Assert.All(answers.Zip(answers.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));
    }
}
