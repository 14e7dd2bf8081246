/*
 * Flies the pilot through a real world and checks where they are, how fast they get on, what
 * notices them and how they die and return. Each test has its own game, held by the flight helper,
 * which steers by moving the camera; the pilot follows. Death and return are set off by signals,
 * and the ticks after them let the world catch up before it is examined.
 */
namespace Quenvell.Tests;

public sealed class PlayerFlightTest : IDisposable
{
    private readonly PlayerInWorld _flight = new();

    public void Dispose() => _flight.Dispose();

    [Fact]
    public void The_player_follows_the_middle_of_the_picture_and_is_seen_at_their_place()
    {
        _flight.FlyTo(new Vector3(60, 0, 20), seconds: 1);

        Assert.Equal(0, Vector3.Distance(new Vector3(60, 0, 20), _flight.Place), 0.1f);
        // The shown object hovers 10 above the entity's place, which is flattened to the ground.
        Assert.Equal(0, Vector3.Distance(_flight.Shown.WorldPosition, _flight.Place + new Vector3(0, 10, 0)), 0.1f);
        Assert.Empty(_flight.Game.Log.Warnings);
    }

    [Fact]
    public void There_is_one_player_and_one_singularity_however_often_layers_are_built()
    {
        _flight.Game.Show(LayerTypeEnum.Atom);
        _flight.Game.Show(LayerTypeEnum.QGP);

        Assert.Equal(1, _flight.World.Query<PlayerCharacterComponentData>().Count);
        Assert.Equal(1, _flight.World.Query<InitialSingularityComponentData>().Count);
    }

    [Fact]
    public void Upgrades_of_speed_and_storage_work_at_once()
    {
        var upgrades = _flight.Game.Get<UpgradesManager>();
        // Has to be flown before the purchase, as it is the measure for the flight after it.
        var before = FlyForASecond();
        _flight.Game.Pay(ResourceTypeEnum.Quark, 500);
        foreach (var upgrade in new[] { UpgradeTypeEnum.FlyingSpeed, UpgradeTypeEnum.StorageCapacity }) _flight.Game.Do(() => upgrades.Buy(upgrade));

        var speeds = upgrades.Levels(UpgradeTypeEnum.FlyingSpeed);
        // Compares ratios, so the test holds for whatever speeds are configured; the tolerance
        // covers starting and slowing down.
        Assert.Equal(speeds.ValueAt(1) / speeds.ValueAt(0), FlyForASecond() / before, 0.06f);
        Assert.Equal(60, _flight.Game.Get<PlayerStorageManager>().PlayerStorageCapacity);
    }

    [Fact]
    public void The_singularity_notices_when_the_player_comes_and_goes()
    {
        var heard = new List<GameEntityProximityDetectionActionTypeEnum>();
        // Starts out of reach before anyone listens, so that only the approach and the departure
        // below are heard.
        _flight.FlyTo(new Vector3(60, 0, 0));
        _flight.Game.Get<SignalBus>().Subscribe<GameEntityProximityDetectionSignal>(signal =>
        {
            if (signal.GameEntityType == GameEntityTypeEnum.InitialSingularity) heard.Add(signal.DetectionActionType);
        });
        _flight.FlyTo(new Vector3(15, 0, 0));
        _flight.FlyTo(new Vector3(60, 0, 0));

        Assert.Equal([GameEntityProximityDetectionActionTypeEnum.Enter, GameEntityProximityDetectionActionTypeEnum.Exit], heard);
    }

    [Fact]
    public void A_dead_player_is_gone_until_they_come_back()
    {
        var windows = 0;
        // Kept from before the death, because Shown looks the object up through the player's
        // entity, which is gone afterwards.
        var shown = _flight.Shown;
        _flight.Game.Get<SignalBus>().Subscribe<PlayerRespawnWindowSignal>(() => windows++);

        _flight.Game.Fire(new PlayerDeadSignal());
        _flight.Game.Play(2);
        Assert.Equal((1, false, true), (windows, _flight.World.Exists(_flight.Player), shown.Destroyed));

        _flight.Game.Fire(new PlayerRespawnSignal());
        _flight.Game.Tick(3);
        Assert.True(_flight.World.Exists(_flight.Player));
        Assert.False(_flight.Shown.Destroyed);
    }

    [Fact]
    public void A_player_who_closed_the_game_while_dead_is_asked_again()
    {
        _flight.Game.Fire(new PlayerDeadSignal());
        _flight.Game.Tick(3);
        // Restarts the game itself, not the flight helper, which would open the world at once and
        // leave no time to start listening for the question.
        _flight.Game.Restart();
        var asked = _flight.Game.Listen<PlayerRespawnWindowSignal>();
        _flight.Game.OpenWorld();
        _flight.Game.Show(LayerTypeEnum.QGP);
        Assert.Equal((1, false), (asked.Count, _flight.World.Exists(_flight.Player)));

        _flight.Game.Fire(new PlayerRespawnSignal());
        _flight.Game.Tick(3);
        Assert.True(_flight.World.Exists(_flight.Player));
    }

    /// <summary>
    /// Holds the stick to the right for 60 ticks, renewed in each, then waits two seconds, so that
    /// the result includes the way the pilot still covers after the stick is released.
    /// </summary>
    private float FlyForASecond()
    {
        var start = _flight.Place;
        for (var tick = 0; tick < 60; tick++)
        {
            _flight.Game.Do(() => _flight.Game.Get<CameraModel>().InvokeJoystickMovePerformed(new Vector2(CameraModel.FullStick, 0)));
            _flight.Game.Tick();
        }

        _flight.Game.Play(2);
        return Vector3.Distance(start, _flight.Place);
    }
}
