/*
 * Plays the gathering of particles from the field to the wallet: pick up within reach, a limited
 * storage, and unloading at the singularity in the origin. Most tests share one flight, put
 * particles at or near Far, let the game run, and compare the storage, the wallet and the
 * particles still loose. Tests that need real fields build a FieldsInWorld of their own. Numbers
 * are exact because the constructor clears the world first.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class GatheringTest : IDisposable
{
    /// <summary>
    /// Far enough from the singularity that nothing is unloaded while a test gathers here.
    /// </summary>
    private static readonly Vector3 Far = new(100, 0, 0);

    private readonly PlayerInWorld _flight = new();

    public GatheringTest()
    {
        // The particles that the world starts with would spoil the counts. The command is played
        // back when a simulation step begins, which the flight after it brings about.
        _flight.World.Commands(PlaybackPoint.BeginSimulation).DestroyAll<ParticleComponentData>();
        _flight.FlyTo(Far);
    }

    private PlayerStorageManager Storage => _flight.Game.Get<PlayerStorageManager>();

    public void Dispose() => _flight.Dispose();

    [Fact]
    public void Collected_particles_reach_the_wallet_at_the_singularity()
    {
        var unloads = _flight.Game.Listen<PlayerStorageUnloadSignal>();
        _flight.Put(ParticleTypeEnum.QuarkRed, Far, 5);
        _flight.Put(ParticleTypeEnum.Nucleon, Far + new Vector3(1, 0, 0), 1);
        // At 30 away this one is out of reach and must not show up in the load.
        _flight.Put(ParticleTypeEnum.QuarkBlue, Far + new Vector3(30, 0, 0), 1);
        _flight.Game.Tick(2);
        Assert.Equal(new() { [Quark] = 5, [Nucleon] = 1 }, Storage.GetLoad());
        Assert.Equal(0, _flight.Game.Owned(Quark));

        // These lie beside the singularity, where the player only unloads. If they were gathered
        // too, the wallet would hold 8 quarks instead of 5.
        _flight.Put(ParticleTypeEnum.QuarkRed, new Vector3(5, 0, 0), 3);
        _flight.FlyTo(Vector3.Zero);

        Assert.Equal((5, 1, 0), (_flight.Game.Owned(Quark), _flight.Game.Owned(Nucleon), Storage.ParticlesInPlayerStorageCount));
        Assert.Equal(new() { [Quark] = 5, [Nucleon] = 1 }, Assert.Single(unloads).Resources);
        // Each of the 6 delivered particles is worth one point of experience, measured against the
        // first level.
        Assert.Equal(6f / _flight.Game.Get<LevelProgressSO>().LevelRequirements[0], _flight.Game.Get<ExperienceManager>().ExperienceRatio, 0.001f);
    }

    [Fact]
    public void A_full_storage_leaves_the_rest_in_the_field_for_later()
    {
        // Leaves room for exactly one of the five. The other four stay loose and are fetched after
        // the storage has been emptied.
        _flight.Game.Carry(Quark, Storage.PlayerStorageCapacity - 1);
        _flight.Put(ParticleTypeEnum.QuarkRed, Far, 5);
        _flight.Game.Play(2);
        Assert.Equal((0, 4), (Storage.FreeSpace, _flight.FreeParticles));

        _flight.FlyTo(Vector3.Zero);
        _flight.FlyTo(Far);
        Assert.Equal((4, 0), (Storage.ParticlesInPlayerStorageCount, _flight.FreeParticles));
    }

    [Fact]
    public void In_a_full_storage_other_particles_give_way_to_those_that_the_player_must_catch()
    {
        var capacity = Storage.PlayerStorageCapacity;
        Storage.Prefer(Nucleon, 4);
        // Two of the five quarks still fit, so three stay loose.
        _flight.Game.FillStorage(room: 2);
        _flight.Put(ParticleTypeEnum.QuarkRed, Far, 5);
        _flight.Game.Play(2);
        Assert.Equal((0, 3), (Storage.FreeSpace, _flight.FreeParticles));

        _flight.Put(ParticleTypeEnum.Nucleon, Far, 4);
        _flight.Game.Play(2);
        // The four nucleons push out four quarks, so the load stays at the capacity. The quarks
        // that gave way don't return to the field, where there are still only three.
        Assert.Equal(new() { [Quark] = capacity - 4, [Nucleon] = 4 }, Storage.GetLoad());
        Assert.Equal(3, _flight.FreeParticles);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void A_full_storage_has_room_for_a_tachyon_that_the_player_chases_but_a_guided_flight_passes_it(bool isOwnWay, int caught)
    {
        _flight.Game.FillStorage();
        _flight.Put(ParticleTypeEnum.QuarkRed, Far + new Vector3(0, 0, 60), 3);
        _flight.Put(ParticleTypeEnum.Tachyon, Far + new Vector3(0, 0, 60), 1);
        // The flight leads past the particles at 60 on its way to 120. Four lie there: on the
        // player's own way the tachyon is caught and three stay, on a guided one all four stay.
        _flight.Game.Do(() => _flight.Game.Get<CameraModel>().InvokeFly(Far + new Vector3(0, 0, 120), isOwnWay));
        _flight.Game.Play(4);
        Assert.Equal((caught, 4 - caught), (Storage.PlayerStorage.GetValueOrDefault(Tachyon), _flight.FreeParticles));
    }

    [Theory]
    [InlineData(0, "Storage full")]
    [InlineData(4, "Only room for nucleons")]
    public void A_full_storage_says_once_per_load_why_nothing_is_collected(int wantedNucleons, string reason)
    {
        using var world = new FieldsInWorld();
        world.Game.FillStorage();
        world.Game.Get<PlayerStorageManager>().Prefer(Nucleon, wantedNucleons);
        // The reason appears at the first field and not at the second, because the storage hasn't
        // been emptied in between.
        foreach (var (field, texts) in ((int, int)[])[(0, 1), (1, 0)])
        {
            world.FlyTo(world.Field(HotSpotFieldTypeEnum.Gravity, field));
            Assert.Equal(texts, CountTexts());
        }

        Assert.Equal(reason, world.Shown.Find<Label>("Reason").Text);

        int CountTexts()
        {
            var text = world.Shown.Find<Widget>("CurrentCapacityNoSpaceText");
            var (count, wasShown) = (0, false);
            for (var i = 0; i < 40; i++)
            {
                world.Game.Play(0.4);
                // Counts only the change from hidden to visible, so a text that fades over several
                // steps counts once. Forty steps of 0.4 seconds watch each field for 16 seconds.
                if (text.Alpha > 0 && !wasShown) count++;
                wasShown = text.Alpha > 0;
            }

            return count;
        }
    }

    [Fact]
    public void A_particle_that_is_already_held_is_left_alone()
    {
        _flight.Put(ParticleTypeEnum.QuarkRed, Far + new Vector3(20, 0, 0), 2);
        _flight.Game.Tick();
        // Marked as held before the player comes near, since otherwise they would be gathered on
        // arrival.
        foreach (var particle in _flight.World.Query<ParticleComponentData>().InOrder()) _flight.World.Add<HeldParticleComponentData>(particle);
        _flight.FlyTo(Far + new Vector3(20, 0, 0));
        Assert.Equal((0, 2), (Storage.ParticlesInPlayerStorageCount, _flight.FreeParticles));
    }

    [Theory]
    [InlineData(ParticleTypeEnum.Hydrogen, true, 0)]
    [InlineData(ParticleTypeEnum.Hydrogen, false, 2)]
    [InlineData(ParticleTypeEnum.Nucleon, true, 2)]
    public void A_resting_player_leaves_harmful_particles_to_a_string_that_brings_them_home(ParticleTypeEnum kind, bool hasString, int gathered)
    {
        var field = _flight.Game.Get<GenericFieldsManager>().GetHotSpotWithNeighbours(default, LayerTypeEnum.QGP)[0];
        if (hasString) _flight.Game.Automate(field);
        else _flight.Game.PutGraviton(field);
        // Out of reach at first, so that nothing is gathered before the particles belong to the
        // field. AddTo then brings them to the player, who doesn't move.
        _flight.Put(kind, Far + new Vector3(40, 0, 0), 2);
        _flight.Game.Tick();
        AddTo(field, Far);
        _flight.Game.Tick(3);
        Assert.Equal(gathered, Storage.ParticlesInPlayerStorageCount);
    }

    [Theory]
    [InlineData(3, 1)]
    [InlineData(4, 0)]
    public void The_last_particles_of_a_field_are_collected_from_farther_away(int left, int gathered)
    {
        var field = _flight.Game.Get<GenericFieldsManager>().GetHotSpotWithNeighbours(default, LayerTypeEnum.QGP)[0];
        field.ParticlesRemainToCollect = left;
        // One and a half times the normal reach. With 3 particles left in the field this one is
        // still collected, with 4 it isn't.
        var place = Far + new Vector3(1.5f * _flight.Game.Get<UpgradesManager>().GetUpgradeValue(UpgradeTypeEnum.CollectRadius), 0, 0);
        _flight.Put(ParticleTypeEnum.QuarkRed, Far + new Vector3(0, 0, 60), 1);
        _flight.Game.Tick();
        AddTo(field, place);
        _flight.Game.Tick(3);
        Assert.Equal(gathered, Storage.ParticlesInPlayerStorageCount);
    }

    /// <summary>The field refills only after it is empty.</summary>
    [Fact]
    public void What_a_full_storage_left_in_the_nearest_field_comes_to_a_player_who_leaves_the_singularity()
    {
        using var world = new FieldsInWorld();
        var field = world.Field(HotSpotFieldTypeEnum.Gravity);
        // Leaves a single particle, as a full storage would. Flying half the way to the field must
        // be enough to get it, or the field could never refill.
        world.Take(field, field.ParticlesCapacity - 1);
        Assert.Equal(1, field.ParticlesRemainToCollect);
        world.FlyTo(field.Place / 2);
        world.Game.Play(1);
        Assert.Equal(0, field.ParticlesRemainToCollect);
    }

    [Fact]
    public void A_player_who_stays_in_a_field_collects_everything_that_circles_there()
    {
        using var world = new FieldsInWorld();
        var field = world.Field(HotSpotFieldTypeEnum.Gravity);
        field.Radius = 2.6f * world.Game.Get<UpgradesManager>().GetUpgradeValue(UpgradeTypeEnum.CollectRadius);
        // With a radius of 2.6 times the reach, this point is 2.47 times the reach from the middle
        // (0.95 × 2.6). All particles start here, well outside the normal reach from there.
        var edge = field.Place + new Vector3(0, 0, 0.95f * field.Radius);
        foreach (var particle in world.Swarm(field)) world.World.Get<Transform>(particle) = new Transform(edge);
        world.FlyTo(field);
        world.Game.Play(1);
        Assert.Equal((0, 0), (field.ParticlesRemainToCollect, world.Swarm(field).Count));
    }

    [Fact]
    public void Two_collectors_never_share_a_particle()
    {
        var rival = _flight.Game.Get<ParticleCollector>();
        var taken = 0;
        // Four heaps of five, 12 apart, make the 20 particles that the end of the test accounts
        // for.
        for (var i = 0; i < 4; i++) _flight.Put(ParticleTypeEnum.QuarkRed, Far + new Vector3(i * 12, 0, 0), 5);
        _flight.Game.Tick();
        foreach (var particle in _flight.World.Query<ParticleComponentData>().InOrder())
        {
            _flight.FlyTo(_flight.World.Get<Transform>(particle).Position, seconds: 0.05f);
            // The rival tries each particle right after the player has come to it, and gets false
            // for one that is already taken. A sum above 20 would mean a particle counted twice,
            // one below 20 a lost one.
            if (rival.Collect(particle, Vector3.Zero)) taken++;
        }

        Assert.Equal((20, 0), (taken + Storage.ParticlesInPlayerStorageCount, _flight.FreeParticles));
    }

    [Fact]
    public void Nothing_is_gathered_while_another_scene_covers_the_world()
    {
        _flight.Game.Fire(new PhysicsTableSceneSignal { State = true });
        _flight.Put(ParticleTypeEnum.QuarkRed, Far, 5);
        _flight.Game.Tick(5);
        Assert.Equal(0, Storage.ParticlesInPlayerStorageCount);

        _flight.Game.Fire(new PhysicsTableSceneSignal { State = false });
        // The same five particles are gathered now, so they were only left alone and not removed.
        _flight.Game.PlayUntil(() => Storage.ParticlesInPlayerStorageCount == 5);
    }

    [Fact]
    public void The_gauge_rests_after_a_while_unless_there_is_no_more_room()
    {
        var gauge = _flight.Shown.Find("Container")!;
        _flight.Game.Carry(Quark, 3);
        // Here the gauge is seen after 1.1 seconds and gone after 6.1 in all. The full storage
        // below is checked after the same 6.1 seconds and must still show it.
        _flight.Game.Play(1.1);
        Assert.Equal((1, "10%"), (((Widget)gauge).Alpha, gauge.Find<Label>("CurrentCapacityText").Text));
        _flight.Game.Play(5);
        Assert.Equal(0, ((Widget)gauge).Alpha);

        _flight.Game.FillStorage();
        _flight.Game.Play(6.1);
        Assert.Equal((1, "100%"), (((Widget)gauge).Alpha, gauge.Find<Label>("CurrentCapacityText").Text));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_load_is_lost_with_a_death_unless_the_player_pays_for_it(bool premium)
    {
        _flight.Put(ParticleTypeEnum.QuarkRed, Far, 5);
        _flight.Game.Tick(2);
        _flight.Game.Fire(new PlayerDeadSignal());
        _flight.Game.Tick(3);
        _flight.Game.Fire(new PlayerRespawnSignal { Premium = premium });
        _flight.Game.Tick(3);
        // Only what is unloaded reaches the wallet, so the player flies home before the load can
        // be judged.
        _flight.FlyTo(Vector3.Zero);

        Assert.Equal(premium ? 5 : 0, _flight.Game.Owned(Quark));
    }

    [Fact]
    public void A_game_closed_on_the_way_home_goes_on_with_all_that_was_gathered()
    {
        _flight.Put(ParticleTypeEnum.QuarkRed, Far, 5);
        _flight.Game.Tick(5);
        for (var start = 0; start < 3; start++)
        {
            _flight.Restart();
            // A restart may find the load still carried or already delivered, so only the sum is
            // fixed. Three starts in a row would reveal a load that is paid again each time.
            Assert.Equal(5, Storage.ParticlesInPlayerStorageCount + _flight.Game.Owned(Quark));
        }
    }

    /// <summary>Makes all loose particles belong to the field, and moves them to this place.</summary>
    private void AddTo(HotSpotData field, Vector3 place)
    {
        // Takes only particles without a field, so those of real fields stay where they are.
        // Particles must already exist in the world, which is why callers tick between putting
        // them and calling this.
        foreach (var particle in _flight.World.Query<ParticleComponentData>().Without<HotSpotParticleComponentData>().InOrder())
        {
            _flight.World.Add(particle, new HotSpotParticleComponentData(field.OwnerUID, field.TilePosition, place, field.FieldType, field.Radius));
            _flight.World.Get<Transform>(particle) = new Transform(place);
        }
    }
}
