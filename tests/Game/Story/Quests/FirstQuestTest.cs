/*
 * Plays a scripted new game on a headless host, including a quit and a restart, and fails if the
 * log then holds any warning.
 */
namespace Quenvell.Tests;

public sealed class FirstQuestTest
{
    [Fact]
    public void A_new_player_who_follows_the_game_gets_through_the_first_quest()
    {
        using var log = new RecordedLog();
        using var host = new HeadlessHost(log);
        using var play = new Playthrough(host, log, new GameOptions(), "");
        play.Play("""
            begin
            follow quest 600
            quit
            start
            begin
            expect quests = 1
            """);
        Assert.Empty(log.Warnings);
    }
}
