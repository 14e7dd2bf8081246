/*
 * Plays a running world to check how gravity fields lose, refill and keep their particles, and how
 * upgrades, boosts and spawned tachyons are sold and paid out. A test changes the world through
 * the shared helper, lets game time pass, then compares a field's own numbers with the particles
 * in its swarm or the player's resources. Several tests restart the game halfway, so they look the
 * field up again through the property instead of using a local from before. The order of taking,
 * waiting and restarting carries the meaning of these tests.
 */
using static Quenvell.Game.CompletedActionTypeEnum;
using static Quenvell.Game.GameEntityProximityDetectionActionTypeEnum;

namespace Quenvell.Tests;

public sealed class GravityFieldTest : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test, so no test sees fields emptied or
    /// resources paid in by another.
    /// </summary>
    private readonly FieldsInWorld _world = new();

    private PlayedGame Game => _world.Game;

    /// <summary>
    /// Searched anew at each use, so after a restart it yields the field of the game that runs
    /// then.
    /// </summary>
    private HotSpotData Field => _world.Field(HotSpotFieldTypeEnum.Gravity);

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Taking_the_last_particle_starts_the_time_until_new_ones_come()
    {
        var field = Field;
        Assert.Equal(field.ParticlesCapacity, _world.Swarm(field).Count);
        _world.Take(field, field.ParticlesCapacity - 1);
        // One particle is left, so no refill is under way, which the duration shows as -1.
        Assert.Equal((1, -1), (field.ParticlesRemainToCollect, _world.Duration(field, GravityFieldRespawnParticles)));
        _world.Take(field, 1);
        Assert.Equal((0, 85), (field.ParticlesRemainToCollect, _world.Duration(field, GravityFieldRespawnParticles)));

        // One second more than the 85 that were announced. Afterwards both the count and the swarm
        // are full, and the duration is back to -1.
        _world.LetPass(86);
        Assert.Equal((field.ParticlesCapacity, field.ParticlesCapacity), (field.ParticlesRemainToCollect, _world.Swarm(field).Count));
        Assert.Equal(-1, _world.Duration(field, GravityFieldRespawnParticles));
    }

    [Fact]
    public void A_gravity_field_refills_in_another_layer_and_while_the_game_is_closed()
    {
        // 1000 stands for everything the field has. The player is among atoms while the time runs
        // out, and the swarm is checked after coming back.
        _world.Take(Field, 1000);
        Game.Show(LayerTypeEnum.Atom);
        _world.LetPass(86);
        Game.Show(LayerTypeEnum.QGP);
        Assert.Equal(Field.ParticlesCapacity, _world.Swarm(Field).Count);

        _world.Take(Field, 1000);
        // The two breaks add up: after 40 of 85 seconds the swarm must still be empty, and after
        // 40 + 60 = 100 it is due. Starting the wait again at each restart would leave it at 60
        // and fail.
        _world.Restart(40);
        Assert.Empty(_world.Swarm(Field));
        _world.Restart(60);
        Game.Play(0.2);
        Assert.Equal(Field.ParticlesCapacity, _world.Swarm(Field).Count);
    }

    [Fact]
    public void A_layer_built_again_and_again_has_each_field_once_and_all_of_its_particles()
    {
        var field = Field;
        _world.Take(field, 5);
        // The layer is announced twice with a few ticks between, then a respawn is requested and
        // the player moves over two tiles. Each of these steps could add a field or its particles
        // a second time.
        Game.Fire(GameECSViewSignal.For(LayerTypeEnum.QGP));
        Game.Tick(4);
        Game.Fire(GameECSViewSignal.For(LayerTypeEnum.QGP));
        Game.Get<FieldsAdapter>().RespawnParticles(field.OwnerUID);
        Game.MoveTo(new Vector2Int(0, -1));
        Game.MoveTo(new Vector2Int(-1, -1));

        var shown = new List<HotSpotData>();
        foreach (var known in _world.World.Query<FieldComponentData>().Each<FieldComponentData>()) shown.Add(known.HotSpot);

        var near = Game.Get<TilesComponentData>().Tiles.Where(tile => _world.Records.IsPlayable(tile.TilePosition))
            .SelectMany(tile => _world.Records.GetHotSpotsOnTilePosition(tile.TilePosition, LayerTypeEnum.QGP));
        // Sorted lists are compared rather than sets, so a field that is shown twice fails the
        // test as well as one that is missing.
        Assert.Equal(near.Select(spot => spot.OwnerUID).Order(), shown.Select(spot => spot.OwnerUID).Order());
        Assert.All(shown, spot => Assert.Equal(spot.ParticlesRemainToCollect, _world.Swarm(spot).Count));
        // The five taken particles stay away, as neither building the layer again nor asking for a
        // respawn may refill a field that still has some.
        Assert.Equal(field.ParticlesCapacity - 5, _world.Swarm(field).Count);
    }

    [Fact]
    public void An_empty_field_does_not_keep_others_from_being_counted()
    {
        var empty = Field;
        var full = _world.Field(HotSpotFieldTypeEnum.Gravity, 1);
        // The count is set to 0 while the swarm is still there, so a particle can be collected
        // from a field that has nothing left to count.
        empty.ParticlesRemainToCollect = 0;
        Game.Do(() =>
        {
            var collector = Game.Get<ParticleCollector>();
            collector.Collect(_world.Swarm(empty)[0]);
            collector.Collect(_world.Swarm(full)[0]);
            // Both particles go into one report. The empty field must stay at 0 instead of falling
            // to -1, and the full one must still lose its particle.
            collector.ReportCollected();
        });
        Assert.Equal((0, full.ParticlesCapacity - 1), (empty.ParticlesRemainToCollect, full.ParticlesRemainToCollect));
    }

    [Fact]
    public void The_swarm_stays_around_its_middle()
    {
        var field = Field;
        var swarm = _world.Swarm(field);
        var middle = field.Place;
        // Two extreme places: one particle exactly in the middle, where there is no direction to
        // the middle, and one 10 units outside the radius.
        _world.World.Get<Transform>(swarm[0]).Position = middle;
        _world.World.Get<Transform>(swarm[1]).Position = middle + new Vector3(field.Radius + 10, 0, 0);
        Game.Play(20);

        var distances = swarm.Select(particle => Vector3.Distance(_world.World.Get<Transform>(particle).Position, middle)).ToArray();
        Assert.All(distances, distance => Assert.InRange(distance, 0, field.Radius * 1.2f));
        // The upper limit alone would accept a swarm that has collapsed into the middle, so the
        // average must also be at least 0.4 of the radius.
        Assert.InRange(distances.Average(), field.Radius * 0.4f, field.Radius);
    }

    [Fact]
    public void A_swarm_that_was_slowed_down_drifts_on()
    {
        var swarm = _world.Swarm(Field);
        foreach (var particle in swarm)
        {
            // The reference points into the component itself. With a plain copy, the assignment
            // below would not move the particle.
            ref var place = ref _world.World.Get<Transform>(particle).Position;
            place = Vector3.Lerp(Field.Place, place, 0.4f);
            // Particles begin at 40 % of their distance from the middle with 5 % of their speed,
            // and must be back at an average speed of 2 to 8 after a minute.
            _world.World.Get<Velocity>(particle).Linear *= 0.05f;
        }

        Game.Play(60);
        Assert.InRange(swarm.Average(particle => _world.World.Get<Velocity>(particle).Linear.Length()), 2, 8);
    }

    [Fact]
    public void A_tachyon_is_paid_once_whether_the_player_comes_later_or_waits_there()
    {
        var field = Field;
        Game.Pay(ResourceTypeEnum.Quark, 100_000);
        Game.Pay(ResourceTypeEnum.Tachyon, 3);
        Game.Do(() => _world.Gravity.Buy(field, GravityFieldsUpgradeTypeEnum.TachyonSpawn));
        // The purchase uses up the tachyons and starts a wait of 86,400 seconds, which is one day.
        Assert.Equal((0, 86_400), (Game.Owned(ResourceTypeEnum.Tachyon), _world.Duration(field, TachyonSpawn)));

        _world.LetPass(86_401);
        Assert.True(field.IsTachyonSpawned);
        // The tachyon appears while nobody is there, so it has to survive the restart and is paid
        // on arrival, which also clears the flag.
        _world.Restart();
        _world.FlyTo(Field);
        Assert.Equal((1, false), (Game.Owned(ResourceTypeEnum.Tachyon), Field.IsTachyonSpawned));
        // The player stays at the first field while a second one reports enter and exit. The next
        // tachyon must still be paid without a new arrival.
        Touch(_world.Field(HotSpotFieldTypeEnum.Gravity, 1));
        _world.LetPass(86_401);
        Assert.Equal(2, Game.Owned(ResourceTypeEnum.Tachyon));
        // Coming back after another restart must not pay the same tachyon again, so the amount
        // stays at 2.
        _world.Restart();
        _world.FlyTo(Field);
        Assert.Equal(2, Game.Owned(ResourceTypeEnum.Tachyon));
    }

    [Fact]
    public void An_upgrade_costs_more_the_farther_the_field_lies_and_charges_nothing_if_the_player_cannot_pay()
    {
        var field = Field;
        Game.Do(() => _world.Gravity.Buy(field, GravityFieldsUpgradeTypeEnum.SpawnAmount));
        // Nothing has been paid in yet, so the purchase is refused and the level stays at 0.
        Assert.Equal(0, field.SpawnAmountLevel);

        Game.Pay(ResourceTypeEnum.Quark, 1000);
        var full = field.ParticlesCapacity;
        Game.Do(() => _world.Gravity.Buy(field, GravityFieldsUpgradeTypeEnum.SpawnAmount));
        // The upgrade adds 5 to the capacity but no particles at once: the remaining count keeps
        // the old full amount.
        Assert.Equal((1, full + 5, full), (field.SpawnAmountLevel, field.ParticlesCapacity, field.ParticlesRemainToCollect));
        Assert.Equal(950, Game.Owned(ResourceTypeEnum.Quark));

        (field.SpawnAmountLevel, field.WorldPosition) = (0, new Vector2(5390, 0));
        // The level is back at 0, so distance alone explains why the cost is now 300 to 450
        // instead of the 50 taken above.
        Assert.InRange(_world.Gravity.StateOf(field, GravityFieldsUpgradeTypeEnum.SpawnAmount).QuarkCost, 300, 450);
    }

    [Fact]
    public void A_boost_doubles_the_speed_for_a_minute_and_is_sold_once_at_a_time()
    {
        var field = Field;
        _world.Take(field, 1000);
        Game.Pay(ResourceTypeEnum.Tachyon, 2);
        Game.Do(() => Game.Get<FieldBooster>().Boost(field));
        Game.Do(() => Game.Get<FieldBooster>().Boost(field));
        // The second call finds a boost at work and takes nothing, so one of two tachyons is left.
        // The wait has dropped from 85 to 55.
        Assert.Equal((1, 55), (Game.Owned(ResourceTypeEnum.Tachyon), _world.Duration(field, GravityFieldRespawnParticles)));
        _world.LetPass(61);
        Assert.Equal(0, field.AppliedBoosterIndex);
    }

    /// <summary>If fields overlap, the player can enter and leave a second one without leaving the first.</summary>
    private void Touch(HotSpotData field)
    {
        // Enter has to come before Exit. The signals are fired directly, so the player's position
        // does not change.
        foreach (var action in (GameEntityProximityDetectionActionTypeEnum[])[Enter, Exit])
        {
            Game.Fire(new GameEntityProximityDetectionSignal
            {
                UID = field.OwnerUID, GameEntityType = GameEntityTypeEnum.GravityField, DetectionActionType = action,
            });
        }
    }
}
