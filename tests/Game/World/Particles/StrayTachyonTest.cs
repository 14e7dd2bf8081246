/*
 * Lets a simulated player wait for the stray tachyon, chase it with a delayed reaction and catch
 * it. Steer runs the game tick by tick and asks either Wander or Chase for the stick, until a
 * condition holds or the time is up. The cases vary the speed of the player and the delay, so a
 * change to the flight of the tachyon must keep it catchable for slow and fast players alike.
 */
namespace Quenvell.Tests;

public sealed class StrayTachyonTest : IDisposable
{
    private const double SecondsToCome = 10, SecondsOfChase = 30;

    private readonly PlayerInWorld _flight = new();
    private readonly Queue<Vector3> _seen = [];

    private PlayedGame Game => _flight.Game;

    private StrayTachyon Tachyon => Game.Get<StrayTachyon>();

    /// <summary>
    /// Looks into what the player carries, so the tachyons paid for the upgrades do not count.
    /// </summary>
    private int Caught => Game.Get<PlayerStorageManager>().PlayerStorage.GetValueOrDefault(ResourceTypeEnum.Tachyon);

    public void Dispose() => _flight.Dispose();

    [Theory]
    [InlineData(0, 0.2)]
    [InlineData(0, 0.6)]
    [InlineData(12, 0.2)]
    [InlineData(12, 0.6)]
    [InlineData(20, 0.4)]
    public void Whoever_keeps_after_the_tachyon_catches_it_and_then_waits_for_the_next(int speedLevels, double reaction)
    {
        // Pays for the upgrades that are bought next.
        Game.PayEach(10_000_000, ResourceTypeEnum.Quark, ResourceTypeEnum.Tachyon);
        for (var i = 0; i < speedLevels; i++) Game.Do(() => Game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.FlyingSpeed));
        Steer(Wander, SecondsToCome, until: () => Tachyon.IsThere);
        Assert.True(Tachyon.IsThere);
        Steer(_ => Chase(reaction), SecondsOfChase, until: () => !Tachyon.IsThere);
        Assert.Equal(1, Caught);

        // The next tachyon must stay away for 50 seconds, five times as long as the first was
        // given to come.
        Steer(Wander, 5 * SecondsToCome, until: () => Tachyon.IsThere);
        Assert.False(Tachyon.IsThere);
    }

    /// <summary>
    /// Changes direction each second, so that the player keeps moving but stays around the same
    /// place.
    /// </summary>
    private static Vector2 Wander(int tick) => tick / GameTime.TicksPerSecond % 2 == 0 ? Vector2.UnitX : -Vector2.UnitX;

    /// <summary>The player steers to where they saw the tachyon some time ago.</summary>
    private Vector2 Chase(double reaction)
    {
        // One place is added in each tick. Until the queue covers the reaction time, the player
        // heads for the first place seen; from then on one is taken out for each one added, so the
        // delay stays constant.
        _seen.Enqueue(Tachyon.PlaceAt(Game.Get<GameTime>().Elapsed));
        return Game.View.StickTowards(_seen.Count > reaction * GameTime.TicksPerSecond ? _seen.Dequeue() : _seen.Peek());
    }

    private void Steer(Func<int, Vector2> stick, double seconds, Func<bool> until)
    {
        // Running out of time is no failure here, so the callers check the condition themselves.
        for (var tick = 0; tick < seconds * GameTime.TicksPerSecond && !until(); tick++)
        {
            Game.Do(() => Game.Get<CameraModel>().InvokeJoystickMovePerformed(stick(tick) * CameraModel.FullStick));
            Game.Tick();
        }
    }
}
