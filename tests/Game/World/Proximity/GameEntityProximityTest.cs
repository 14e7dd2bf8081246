/*
 * Runs a game with one player entity and checks which enter and exit signals detection objects
 * cause. The constructor subscribes before the first tick and turns each signal into a line of
 * text in a shared list. Heard returns that list and empties it, so an assertion sees only what
 * came since the previous one.
 */
namespace Quenvell.Tests;

public sealed class GameEntityProximityTest : IDisposable
{
    private readonly PlayedGame _game = new();
    private readonly World _world;
    private readonly List<string> _heard = [];
    private readonly Entity _player;

    public GameEntityProximityTest()
    {
        _world = _game.Get<World>();
        _player = _world.Create(Transform.Identity, new PlayerCharacterComponentData(), new ProximitySensor((uint)CollisionLayerEnum.Interactable));
        _game.Get<SignalBus>().Subscribe<GameEntityProximityDetectionSignal>(signal =>
            _heard.Add($"{signal.DetectionActionType} {signal.GameEntityType} {signal.UID}"));
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Objects_report_when_the_player_comes_and_goes()
    {
        Detection("here", GameEntityTypeEnum.Star, 100);
        _game.Tick(2);
        Assert.Empty(Heard());

        // The object lies at 100 and is spawned with 10: at 91 the player is 9 away and inside, at
        // 89 it is 11 away and outside.
        FlyTo(91);
        Assert.Equal(["Enter Star here"], Heard());

        FlyTo(89);
        Assert.Equal(["Exit Star here"], Heard());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_removed_object_is_left_in_the_same_tick_before_anything_else_is_met(bool isPlayer)
    {
        var old = Detection("old", GameEntityTypeEnum.MagneticField, 5);
        _game.Tick();
        Assert.Equal(["Enter MagneticField old"], Heard());

        Detection("new", GameEntityTypeEnum.GravityField, 5);
        // The new object already overlaps the player here, so one tick has both to report; with
        // the player gone, nobody is left to enter it.
        _world.Destroy(isPlayer ? _player : old);
        _game.Tick();
        Assert.Equal(isPlayer ? ["Exit MagneticField old"] : ["Exit MagneticField old", "Enter GravityField new"], Heard());
    }

    private void FlyTo(float x)
    {
        // Subtracting the offset brings the player, not the camera centre, to x.
        _game.Get<CameraComponentData>().CameraCenterPosition = new Vector3(x, 0, 0) - PlayerCharacterMovementSystem.FromCameraCenter;
        _game.Tick(20);
    }

    private Entity Detection(string uid, GameEntityTypeEnum type, float x)
    {
        var commands = new Commands(_world);
        var detection = GameEntityComponentData.SpawnDetection(commands, uid, type, new Vector3(x, 0, 0), 10);
        commands.Play();
        return detection;
    }

    private string[] Heard()
    {
        var heard = _heard.ToArray();
        _heard.Clear();
        return heard;
    }
}
