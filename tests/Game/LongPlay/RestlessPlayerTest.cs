/*
 * Lets a RestlessPlayer act at random on a game begun from the title, then checks that the game is
 * still playable. Each round runs 60 whims, looks for forgotten fields while everything is still
 * open, and lets the player rest before the interface and the flight are checked. The rounds share
 * one game, so damage from an early round can show in a later one.
 */
namespace Quenvell.Tests;

[Collection(LongPlays.Name)]
public sealed class RestlessPlayerTest
{
    /// <summary>The most that the player flies within 0.3 seconds. In space, they are faster than elsewhere.</summary>
    private const float FurthestFlight = 400;

    [Theory]
    [InlineData(1)]
    public void After_random_actions_the_player_can_still_fly(uint seed) => Play(seed, rounds: 1);

    [Theory(Explicit = true)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(11)]
    [InlineData(12)]
    public void After_a_long_series_of_random_actions_the_player_can_still_fly(uint seed) => Play(seed, rounds: 100);

    private static void Play(uint seed, int rounds)
    {
        using var game = PlayedGame.FromTitle();
        game.Host.TicksEachPicture = 20;
        var player = new RestlessPlayer(game, seed);
        for (var round = 0; round < rounds; round++)
        {
            player.Play(whims: 60);
            Assert.Empty(ForgottenFields.Find(game)); // The player may close the game in the middle of anything.
            player.Rest();
            CheckInterface(game);
            CheckFlight(game);
        }

        // Read once after the last round, so a surprise from any round fails the test.
        Assert.Empty(game.Log.Surprises());
    }

    private static void CheckInterface(PlayedGame game)
    {
        // The names are joined so that a failure tells which windows stayed open.
        Assert.Equal("", string.Join(", ", game.Get<WindowsModel>().Windows.Where(static window => window.IsOpen).Select(static window => window.WindowType)));
        Assert.Equal("", game.Get<PlayerHolds>().ToString());
        var hud = (Widget)game.Scene(SceneTypeEnum.UI).GetInChildren<InGameUIController>()!.Object;
        Assert.True(hud.ActiveInTree && hud.Interactable, "The interface can be used.");
        Assert.True(hud.Find("Left")!.ActiveInTree && hud.Find("Right")!.ActiveInTree, "Both sides are there.");
        Assert.Equal((1, 0, 1), (game.Host.Stage.Main!.Glare, game.Host.Stage.Look.Blur, game.Host.Stage.Look.Brightness));
    }

    /// <summary>
    /// The centre must first stay within 0.01 for 0.3 seconds without input. Otherwise drift from
    /// an earlier pull or key would pass for flight. The key then leads back towards the origin: a
    /// start of (0, 0, 50) with a forward of (0, 0, 1) gives 50, so S is pressed.
    /// </summary>
    private static void CheckFlight(PlayedGame game)
    {
        var start = Centre();
        game.Play(0.3);
        Assert.InRange(Vector3.Distance(start, Centre()), 0, 0.01f);

        // At the border, only one direction is possible.
        var key = Vector3.Dot(start, game.Host.Stage.Main!.View.Forward) > 0 ? Key.S : Key.W;
        game.Host.Give(new InputEvent(InputEventKind.KeyDown, key));
        game.Play(0.3);
        game.Host.Give(new InputEvent(InputEventKind.KeyUp, key));
        // Less than 1 means that the key had no effect, and more than FurthestFlight means a leap.
        Assert.InRange(Vector3.Distance(start, Centre()), 1, FurthestFlight);

        Vector3 Centre() => game.Get<CameraComponentData>().CameraCenterPosition;
    }
}
