/*
 * Plays the first lesson through text scripts in a ScriptedGame and checks what the player owns
 * and can press afterwards. The long test interrupts the lesson repeatedly, while a watcher
 * follows the game and adds up the quarks that the player should have.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class WelcomeTest
{
    private const int QuarksOfShop = 100;
    private const int QuarksOfMission = 20;

    [Fact]
    public void A_player_who_leaves_the_first_lesson_again_and_again_keeps_all_gifts_and_has_finished_it_with_the_reward()
    {
        var script = new System.Text.StringBuilder("begin\nwait 1\npress Skipits\ntake\ntake\ntake\npress CloseButton\n");
        // Leaves six times, at 1, 4, 7, 10, 13 and 16 seconds, to catch different moments of the
        // lesson.
        for (var seconds = 1; seconds < 18; seconds += 3) script.AppendLine($"learn {seconds} or leave\nquit\nstart\nbegin");
        script.Append("learn 60\nexpect lesson WelcomeTutorial = 1\nwait 3\nfly to particles 10\nexpect storage >= 1");

        using var game = new ScriptedGame();
        var quarks = QuarksOfShop + QuarksOfMission;
        SignalBus? heard = null;
        var isUnfinished = false;
        game.Watched = view =>
        {
            // The flag is never reset, so a single look at a claimed mission with an unfinished
            // tutorial fails the test, even if it is put right later.
            isUnfinished |= view.Get<QuestMediator>().IsClaimed(MissionIDTypeEnum.Quest001Mission01)
                && !view.Get<TutorialManager>().IsTutorialDone(TutorialTypeEnum.WelcomeTutorial);
            // Subscribes once to each new bus; a second subscription to the same one would count
            // its unloads twice.
            if (view.Get<SignalBus>() is var signals && signals == heard) return;
            heard = signals;
            signals.Subscribe<PlayerStorageUnloadSignal>(signal => quarks += signal.Resources[Quark]);
        };
        game.Play(script.ToString());
        Assert.Equal((true, false), (game.View.Get<QuestMediator>().IsClaimed(MissionIDTypeEnum.Quest001Mission01), isUnfinished));
        var owned = game.View.Get<ResourcesMediator>().GetPlayerResources();
        Assert.Equal((quarks, 4, 1), (owned[Quark], owned[Skipits], owned[Tachyon]));
    }

    [Fact]
    public void Nobody_leaves_the_first_lesson_for_the_epochs()
    {
        using var game = new ScriptedGame();
        game.Play("begin\nwait 1");
        Assert.NotNull(game.View.FindWidget("EpochBar"));
        Assert.Null(game.View.FindPressable("EpochBar"));
    }
}
