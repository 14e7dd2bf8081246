/*
 * Runs play scripts through a fresh ScriptedGame, which is disposed after each script; a test
 * passes if its script plays to the end without an exception.
 */
namespace Quenvell.Tests;

/// <summary>A player who follows the game's directions makes progress.</summary>
[Collection(LongPlays.Name)]
public sealed class FollowedQuestsTest
{
    [Fact]
    public void A_new_player_gets_through_the_first_quest() => Play("""
        begin
        follow quest 600
        quit
        start
        begin
        expect quests = 1
        """);

    /// <summary>
    /// Explicit keeps this long play out of ordinary runs, so it has to be asked for.
    /// </summary>
    [Fact(Explicit = true)]
    public void The_player_gets_as_far_as_catching_atoms() => Play("""
        begin
        follow quest 900
        follow quest 900
        follow quest 900
        follow quest 2700
        follow quest 1800
        """);

    private static void Play(string script)
    {
        using var game = new ScriptedGame();
        game.Play(script);
    }
}
