/*
 * Flies to a star with the stick or directly, and checks through proximity signals and the
 * remaining distance whether the game counts the player as having arrived. The handlers are
 * subscribed before the approach, since a signal fired earlier would be missed.
 */
namespace Quenvell.Tests;

/// <summary>The player comes to rest at their destination, even if they release the stick a little early or late.</summary>
public sealed class SpaceApproachTest : IDisposable
{
    private static readonly Vector3 Star = new(0, 0, 3000);

    private readonly PlayerInSpace _player = new();
    private readonly List<GameEntityProximityDetectionActionTypeEnum> _met = [];

    private PlayedGame Game => _player.Game;

    private float Way => Vector3.Distance(Star, Game.Get<CameraComponentData>().CameraCenterPosition.Flat());

    public void Dispose() => _player.Dispose();

    /// <summary>
    /// A positive number is the distance before the star at which the stick is released. A negative
    /// one means beyond it: -90 releases at 90 past the star.
    /// </summary>
    [Theory]
    [InlineData(280)]
    [InlineData(150)]
    [InlineData(-90)]
    public void A_player_who_releases_the_stick_at_a_star_stays_there(float way)
    {
        var star = _player.BuildStar(place: Star);
        Game.Get<SignalBus>().Subscribe<GameEntityProximityDetectionSignal>(signal =>
        {
            if (signal.UID == star) _met.Add(signal.DetectionActionType);
        });
        _player.FlyTo(Star + new Vector3(0, 0, 2000));
        var camera = Game.Get<CameraModel>();
        var isPast = false;
        // Way has no sign, so isPast remembers that the player came within 20 of the star. Without
        // it, -90 would end the loop at once, 2000 away. The 600 ticks stop a flight that never
        // arrives.
        for (var tick = 0; tick < 600 && (way > 0 ? Way > way : !isPast || Way < -way); tick++)
        {
            Game.Do(() => camera.InvokeJoystickMovePerformed(new Vector2(1, -1) * (CameraModel.FullStick / MathF.Sqrt(2))));
            Game.Tick();
            isPast |= Way < 20;
        }

        Game.Do(camera.InvokeJoystickCanceled);
        Game.Play(2);
        // Exactly one Enter also rules out that the player drifted out of range and came back.
        Assert.Equal([GameEntityProximityDetectionActionTypeEnum.Enter], _met);
        Assert.InRange(Way, 0, way > 0 ? 15 : 200);
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(0, false)]
    public void A_player_can_enter_a_system_from_among_its_planets(int orbit, bool canEnter)
    {
        // The planet names "star" as its parent, the UID that BuildStar gives by default. It is
        // saved before the star is built.
        Game.Get<PlanetMediator>().GetDataFromSave().Add(
            new PlanetData { UID = "planet", ParentUID = "star", StructureType = StructureTypeEnum.PlanetRocky1, Orbit = orbit });
        var star = _player.BuildStar(place: Star);
        var isNear = false;
        Game.Get<SignalBus>().Subscribe<GameEntityProximityDetectionSignal>(signal => isNear |= signal.UID == star && signal.HasEntered);
        _player.FlyTo(Star + new Vector3(0, 0, 550));
        Assert.Equal(canEnter, isNear);
    }
}
