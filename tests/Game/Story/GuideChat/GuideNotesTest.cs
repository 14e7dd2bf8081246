namespace Quenvell.Tests;

public sealed class GuideNotesTest
{
    [Theory]
    [InlineData("Are quark COLOURS really red, green...", "Quark colours aren't colours")]
    [InlineData("what's a black hole", "So much mass in so little room")]
    [InlineData("Tell me about the Planck epoch", "There is one moment that physics cannot see into: the very first. It lasted 10⁻⁴³ seconds.")]
    [InlineData("how do I build a star?", "Fly into a star site")]
    [InlineData("How do I get tachyons?", "Tachyons would outrun light. Peoples pay them")]
    [InlineData("Where is the entropy structure?", "In the plasma, to the lower right of the singularity.")]
    [InlineData("Where can I find more star cores", "Try these, the nearest first: Explosion of a Population III star, ")]
    [InlineData("how do I get nucleons", "Feed it quarks")]
    [InlineData("What should I do next?", "\"Bring quarks home\", in the plasma: Catch some quarks")]
    [InlineData("What can I do now?", "\"Bring quarks home\"")]
    public void The_topic_with_the_most_words_answers(string question, string answer)
    {
        using var game = new PlayedGame(new TestBindings(static bind => bind.Given(new NewGameSO())));
        Assert.StartsWith(answer, game.Get<GuideNotes>().Answer(question), StringComparison.Ordinal);
    }

    [Fact]
    public void What_he_does_not_know_he_says_in_other_words_each_time()
    {
        using var game = new PlayedGame();
        var notes = game.Get<GuideNotes>();
        var answers = Enumerable.Range(0, 12).Select(_ => notes.Answer("xyzzy")).ToArray();
        Assert.All(answers.Zip(answers.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));
    }
}
