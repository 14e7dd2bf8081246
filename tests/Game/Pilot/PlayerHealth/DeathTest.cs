/*
 * Kills the pilot in front of each window and in the middle of several events, and checks that the
 * respawn question can be answered each time. All rounds of a test share one grown game, so each
 * must end with a living pilot before the next begins. Die sends the damage, the test waits until
 * the question stands, and Return presses the answer and waits for the pilot.
 */
using Quenvell.Screens;

namespace Quenvell.Tests;

/// <summary>Whatever else happens, a player whose pilot dies is asked how to go on, and goes on.</summary>
public sealed class DeathTest : IDisposable
{
    private readonly PlayedGame _game = ThirdWeekGame.Grow();

    public DeathTest() => _game.Host.TicksEachPicture = 20;

    private Window Question => _game.FindWindow(WindowTypeEnum.PlayerRespawnWindow);

    private Button Answer => Question.Object.Find<Button>("RespawnPlayerButton");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void No_window_and_no_lesson_takes_the_question_away()
    {
        var lessons = _game.Get<TutorialsSO>().Tutorials.Keys;
        // A copy of the types, so that opening windows cannot disturb the loop.
        foreach (var window in _game.Get<WindowsModel>().Windows.Select(static window => window.WindowType).ToArray())
        {
            if (window == WindowTypeEnum.PlayerRespawnWindow) continue;
            // Lessons count as seen once they are in the save; forgetting them gives each a chance
            // to get in the way again in every round.
            foreach (var lesson in lessons) _game.Get<TutorialManager>().RemoveElementFromSave(lesson);
            _game.Do(() => _game.Get<WindowOpenings>().Open(window));
            _game.Tick(20);
            Die();
            foreach (var lesson in lessons) _game.Fire(new TutorialSignal(lesson));
            _game.Type(Key.Escape);
            // The window stands on both sides only so that a failure names the round it happened
            // in.
            Assert.Equal((window, true, false), (window, Question.IsOpen, _game.Get<TutorialManager>().IsTutorialStarted));
            _game.Play(0.5);
            Return(window);
        }
    }

    [Fact]
    public void The_pilot_can_die_at_any_moment_and_again_at_once()
    {
        var core = _game.Get<StarMediator>().GetDataFromSave(ThirdWeek.Core)!;
        Dictionary<string, Action> moments = new()
        {
            ["explosion"] = () =>
            {
                _game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = core.StarUID, SetupViewImmediately = true });
                core.CurrentStarState = StarStateEnum.Explosion;
                _game.Fire(new StarStateUpdatedSignal { GUID = core.StarUID, StarState = core.CurrentStarState });
            },
            ["dialogue"] = () => _game.Fire(new DialogueSignal { DialogueType = DialogueTypeEnum.DamageIntroductionDialogue, BlockInput = true }),
            ["transmission"] = () => _game.Fire(new DisplayAdSignal { AdTypeToDisplay = AdTypeEnum.RewardedVideo }),
            ["journey"] = () => _game.Fire(new WormholeSignal { LayerToSwitch = LayerTypeEnum.QGP }),
            ["placement"] = () => _game.Fire(WindowSignal.Open(WindowTypeEnum.StructurePlacementWindow)),
        };
        // Each moment begins once, but the pilot dies twice: the second death comes straight after
        // the return, while the moment may still be going on.
        foreach (var (moment, begin) in moments)
        {
            begin();
            _game.Tick(20);
            for (var death = 0; death < 2; death++)
            {
                Die();
                // The condition also acts: while someone talks, it clicks the talk onwards. It
                // ends only when the pointer can reach the button, since an open window may still
                // be covered.
                _game.PlayUntil(() =>
                {
                    if (_game.Get<ConversationInput>().IsTalking) _game.Click(new Vector2(20, 20));
                    return _game.Get<CanvasPointer>().Reaches(Answer);
                });
                _game.Play(0.5);
                Return(moment);
            }
        }
    }

    /// <summary>
    /// Far more than any health that can be bought, so a single signal kills.
    /// </summary>
    private void Die() => _game.Fire(new ChangePlayerHealthSignal { HealthValue = -100000 });

    private void Return(object after)
    {
        _game.Press(Answer);
        // The entity comes back some time after the press, and the next death needs it.
        _game.PlayUntil(() => _game.Get<World>().Singleton<PlayerCharacterComponentData>().Exists);
        Assert.Equal((after, false, true), (after, Question.IsOpen, _game.Get<PlayerManager>().IsPlayerAlive));
    }
}
