/*
 * Lets the insistent player watch a scripted game, which has to reach two quests without a press
 * on the quest button that changes nothing.
 */
namespace Quenvell.Tests;

public sealed class InsistentPlayerTest
{
    [Fact]
    public void Each_press_on_the_quest_button_brings_the_player_on_through_the_first_chapters()
    {
        var player = new InsistentPlayer();
        using var game = new ScriptedGame { Watched = player.Watch };
        game.Play("""
            begin
            learn 60
            wait 420
            expect quests >= 2
            """);
        Assert.Empty(player.VainPresses);
    }
}
