/*
 * Sets up a game that owes the player one lesson, which flies the camera away unasked, and checks
 * how it gives way to a busy player. The constructor loads the UI and switches to the game's input
 * map, so the tests can send raw keys and pointer events through the host. Most wait with
 * PlayUntil for the camera to leave, then act and check that control is back.
 */
using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Tests;

/// <summary>A player who is busy when the game begins to show them something.</summary>
public sealed class UnaskedShowsTest : IDisposable
{
    /// <summary>
    /// The camera flies to X = 200 in 0.9 seconds, waits there for 5 and flies back, which leaves
    /// the tests time to interrupt it on the way or at its goal.
    /// </summary>
    private static readonly TutorialSO Tour = new()
    {
        HideLeftMenu = true,
        TutorialSteps =
        [
            new() { IsCameraMovementStep = true, IsCameraMovingToTarget = true, NextCameraPosition = new Vector3(200, 0, 0), CameraMovementTime = 0.9f },
            new() { WaitingTimeToNextStep = 5 },
            new() { IsCameraMovementStep = true, IsCameraMovingFromTarget = true, CameraMovementTime = 0.9f },
        ],
    };

    private readonly PlayerInWorld _player = new(new TestBindings(bind =>
    {
        // The welcome counts as finished, so the tour given as the funnel lesson is the one that
        // the tests meet.
        bind.Given(new NewGameSO { FinishedTutorials = [WelcomeTutorial] });
        bind.Given(new TutorialsSO { Tutorials = { [FunnelTutorial] = Tour } });
        bind.TutorialReason<TaughtLessons.OwedLesson>();
    }));

    public UnaskedShowsTest()
    {
        _player.Game.Load(SceneTypeEnum.UI);
        _player.Game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
    }

    private bool IsShown => _player.Game.Get<TutorialCamera>().IsAway;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void Nothing_is_shown_until_the_player_pauses()
    {
        // Tab is down for half a second and up for half a second, six times. The gaps are too
        // short to count as a pause, so the tour must wait all the time.
        for (var press = 0; press < 6; press++)
        {
            Give(InputEventKind.KeyDown, Key.Tab);
            _player.Game.Play(0.5);
            Give(InputEventKind.KeyUp, Key.Tab);
            _player.Game.Play(0.5);
            Assert.False(IsShown);
        }

        _player.Game.PlayUntil(() => IsShown);
    }

    [Fact]
    public void A_key_steers_at_once_from_where_the_pilot_is()
    {
        _player.Game.PlayUntil(() => IsShown);
        // After 0.7 of the 0.9 seconds the camera is still on its way out.
        _player.Game.Play(0.7);
        Give(InputEventKind.KeyDown, Key.D);
        _player.Game.Play(0.5);
        Assert.False(IsShown);
        // The player has moved, but is far from the 200 of the camera's goal: steering went on
        // from the pilot and not from where the camera was.
        Assert.InRange(_player.Place.Length(), 10, 60);
    }

    [Fact]
    public void Escape_brings_the_camera_back_without_opening_the_menu()
    {
        var menus = _player.Game.Listen<OpenMenuSignal>();
        _player.Game.PlayUntil(() => IsShown);
        Give(InputEventKind.KeyDown, Key.Escape);
        _player.Game.Play(0.5);
        Assert.False(IsShown);
        Assert.Empty(menus);
    }

    [Fact]
    public void A_press_on_a_button_that_was_just_hidden_counts()
    {
        var bar = _player.Game.Scene(SceneTypeEnum.UI).Find<Button>("ExpBar");
        var clicks = 0;
        bar.Clicked += () => clicks++;
        _player.Game.PlayUntil(() => IsShown);
        // The tour has hidden the bar, so the press goes to the place where it was a moment ago.
        // It must count as one click on the bar, and not as an order to fly there.
        Assert.False(bar.ActiveInTree);
        Give(InputEventKind.PointerDown, Key.MouseLeft, bar.ScreenBox.Centre);
        _player.Game.Play(0.1);
        Give(InputEventKind.PointerUp, Key.MouseLeft, bar.ScreenBox.Centre);
        _player.Game.Play(2);
        Assert.Equal((1, false), (clicks, _player.Game.Get<PlayerFlight>().IsMoving));
    }

    private void Give(InputEventKind kind, Key key, Vector2 place = default) => _player.Game.Host.Give(new InputEvent(kind, key, place));
}
