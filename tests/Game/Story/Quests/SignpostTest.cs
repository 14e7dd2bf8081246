/*
 * Checks when the pin of the signpost goes away, in a scripted playthrough, and that the signpost
 * stays opaque beside an open billboard.
 */
namespace Quenvell.Tests;

public sealed class SignpostTest
{
    [Fact]
    public void It_goes_once_the_player_is_there_though_he_lacks_what_his_mission_costs()
    {
        using var log = new RecordedLog();
        using var host = new HeadlessHost(log) { TicksEachPicture = 20 };
        using var play = new Playthrough(host, log, new GameOptions(), "");
        // Taking 45 Quarks leaves the player unable to pay, so the pin has to go because he
        // arrived.
        play.Play("""
            begin
            learn 60
            give -45 Quark
            until shown Pin within 10
            press Pin
            wait 6
            learn 20 or leave
            expect lesson GravityFieldUpgradeTutorial = 1
            wait 1
            expect gone Pin
            """);
    }

    [Fact]
    public void It_does_not_give_way_to_a_billboard_as_other_billboards_do()
    {
        using var game = PlayedGame.FromTitle();
        game.PlayUntil(() => game.Get<OpenBillboards>().AreAnyOpen);
        // One more second gives a fade the time to show.
        game.Play(1);
        Assert.Equal(1, game.Scene(SceneTypeEnum.UI).Find<Widget>("Signpost").Alpha);
    }
}
