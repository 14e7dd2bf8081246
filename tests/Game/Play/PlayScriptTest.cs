/*
 * Checks scripts from both ends: malformed ones must fail in Parse with an exact message, and a
 * whole script file must play through a headless game without warnings.
 */
namespace Quenvell.Tests;

public sealed class PlayScriptTest
{
    [Theory]
    [InlineData("wait 1\nstear 0 1", "Line 2, \"stear 0 1\": no step is called that")]
    [InlineData("until wallet Quarks >= 1", "Line 1, \"until wallet Quarks >= 1\": nothing is called 'wallet Quarks'")]
    [InlineData("away NaN", "Line 1, \"away NaN\": 'NaN' is no number")]
    [InlineData("wait long", "Line 1, \"wait long\": 'long' is no number")]
    [InlineData("hurt 99999999999", "Line 1, \"hurt 99999999999\": '99999999999' is no whole number")]
    [InlineData("teach Everything", "Line 1, \"teach Everything\": no step is called that")]
    public void A_mistake_names_its_line(string script, string message) =>
        Assert.Equal(message, Assert.Throws<FormatException>(() => PlayScript.Parse(script)).Message);

    [Fact]
    public void A_scripted_player_gathers_unloads_and_finds_it_all_again()
    {
        using var log = new RecordedLog();
        using var host = new HeadlessHost(log);
        using var play = new Playthrough(host, log, new GameOptions(), "");

        play.Play(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "first-loop.txt")));

        // The first digit must be 1 to 9, so a count of 0 fails.
        Assert.Matches("\"Quark\": [1-9]", play.Report());
        Assert.Empty(log.Warnings);
    }
}
