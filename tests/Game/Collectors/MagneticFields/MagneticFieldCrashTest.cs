/*
 * Plays a gluon field at random and checks that quarks and nucleons together stay at 100 in
 * whatever state a crash could leave the disk. In each round the game may feed, collect or let
 * time pass, then saves, and CountOn adds up every state that the disk recorded. Now and then the
 * game restarts from one of these states and goes on from there. The seed is fixed, so a failure
 * can be repeated.
 */
using System.Collections.Immutable;
using Microsoft.Extensions.Logging.Abstractions;
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class MagneticFieldCrashTest
{
    private const int Quarks = 100;

    /// <summary>
    /// Bound into the game as its save files and also read by the test, which is how the states
    /// between two writes become visible.
    /// </summary>
    private readonly RecordedDisk _disk = new(ImmutableDictionary<string, byte[]>.Empty);

    /// <summary>A field makes as many nucleons as it receives quarks. Whenever the game crashes, all of them must still exist.</summary>
    [Fact]
    public void Nothing_on_its_way_through_a_gluon_field_is_lost_or_won_when_the_game_dies()
    {
        var chance = new SeededRandom(1);
        using var game = new PlayedGame(new TestBindings(bind => bind.Given<ISaveFiles>(_disk)));
        Open();
        game.Pay(Quark, Quarks);
        // Keeps the UID instead of the object, since a restart loads the data anew and CountOn
        // searches other copies of it.
        var field = Fields().GetHotSpotWithNeighbours(default, LayerTypeEnum.QGP)
            .Where(static spot => spot.FieldType == HotSpotFieldTypeEnum.Magnetic).MinBy(static spot => spot.WorldPosition.Length())!.OwnerUID;
        Fields().GetMagneticFieldDataByGUID(field)!.StorageCount = 2;
        game.Play(11);
        game.Get<SaveManager>().Flush();
        Assert.Equal(Quarks, CountOn(_disk.States[^1], field));

        for (var moment = 0; moment < 150; moment++)
        {
            // Drops the states of earlier rounds, so that the check and the choice of a crash
            // concern this round.
            _disk.Forget();
            if (chance.Chance(0.1f)) game.Do(() => game.Get<MagneticFieldSupplies>().FeedFromWallet(field));
            if (chance.Chance(0.2f)) game.Do(() => Take(chance.Below(9)));
            if (chance.Chance(0.1f)) game.LetPass(TimeSpan.FromSeconds(chance.Below(70)));
            game.Tick(chance.Below(20));
            game.Get<SaveManager>().Flush();
            foreach (var state in _disk.States) Assert.Equal(Quarks, CountOn(state, field));
            // About one round in twenty ends with a crash, some seven in all.
            if (!chance.Chance(0.05f)) continue;
            var left = chance.Pick(_disk.States);
            game.Restart(meanwhile: () => _disk.GoBackTo(left));
            Open();
        }

        // Guards against an empty success: if nothing were ever fed or collected, the sum would be
        // 100 as well.
        Assert.True(game.Owned(Nucleon) > 20);

        GenericFieldsManager Fields() => game.Get<GenericFieldsManager>();

        void Open()
        {
            game.OpenWorld();
            game.Show(LayerTypeEnum.QGP);
        }

        // Collects like a player in the singularity, who unloads at once.
        void Take(int most)
        {
            var world = game.Get<World>();
            var taken = 0;
            foreach (var particle in world.Query<HotSpotParticleComponentData, ParticleComponentData>().InOrder())
            {
                if (taken == most || world.Get<HotSpotParticleComponentData>(particle).OwnerUID != field) continue;
                // Counts just the particles that the collector accepts, because this number is
                // added to the storage below; counting a refused one would create a nucleon.
                if (game.Get<ParticleCollector>().Collect(particle)) taken++;
            }

            game.Get<ParticleCollector>().ReportCollected();
            if (taken > 0) game.Get<PlayerStorageManager>().UpdatePlayerStorage(new() { [Nucleon] = taken });
        }
    }

    /// <summary>
    /// Reads a state through a store of its own, without the running game. Quarks in a running
    /// production are in no storage any more, so they count as one full capacity. With a capacity
    /// of 12, two full storages, a production and 64 quarks in the wallet, that is 64 + 24 + 12 =
    /// 100.
    /// </summary>
    private static double CountOn(ImmutableDictionary<string, byte[]> files, string field)
    {
        var store = new SaveStore(new RecordedDisk(files), new SaveSettings(), TimeProvider.System, NullLogger<SaveStore>.Instance);
        var hotSpot = Read<Dictionary<Vector2Int, HotSpotData[]>>("HotSpots", "GenericFieldsManager_qgpHotSpotDictionary")!
            .Values.SelectMany(static hotSpots => hotSpots).First(spot => spot.OwnerUID == field);
        var storage = Read<List<MagneticFieldData>>("HotSpots", "GenericFieldsManager_magneticFieldDataList")!.Find(data => data.OwnerUID == field)!;
        var wallet = Read<Dictionary<ResourceTypeEnum, double>>("Player", "ResourcesManager_resourcesDictionary")!;
        return wallet.GetValueOrDefault(Quark) + wallet.GetValueOrDefault(Nucleon)
            + (Read<Dictionary<ResourceTypeEnum, int>>("Storage", "PlayerStorageManager_playerStorage")?.GetValueOrDefault(Nucleon) ?? 0)
            + CollectionUtils.Sum(storage.ResourcesInStorage)
            + storage.FullStorages * hotSpot.ParticlesCapacity
            + (hotSpot.FieldState == HotSpotFieldStateEnum.Production ? hotSpot.ParticlesCapacity : hotSpot.ParticlesRemainToCollect);

        // A missing entry gives null. For the player storage that counts as 0, while the others
        // are required and make the test fail.
        T? Read<T>(string file, string key) => store.TryGet(file, key, typeof(T), out var value) ? (T?)value : default;
    }
}
