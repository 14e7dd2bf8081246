/*
 * Plays a lap of gathering that starts with a press on the way that WorkAtHand finds. xUnit makes
 * a new instance for each test, so both start from a fresh world with three capacity upgrades
 * bought, and neither sees the other's load. From there the lap either runs until the storage is
 * nearly full or is broken off by a key.
 */
using static Quenvell.Tests.BegunStory;

namespace Quenvell.Tests;

public sealed class GatheringLapTest : IDisposable
{
    private readonly PlayerInWorld _player = new(NewGame(QuestsBefore(QuestTypeEnum.quest_automate_introduction)));

    private PlayedGame Game => _player.Game;

    private PlayerStorageManager Storage => Game.Get<PlayerStorageManager>();

    public GatheringLapTest()
    {
        Game.Pay(ResourceTypeEnum.Quark, 40 + 60 + 100);
        for (var i = 0; i < 3; i++) Game.Do(() => Game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.StorageCapacity));
    }

    public void Dispose() => _player.Dispose();

    [Fact]
    public void One_press_leads_from_field_to_field_until_the_storage_is_full_and_the_next_one_home()
    {
        Game.Load(SceneTypeEnum.UI);
        var notes = Game.Listen<NoteSignal>();
        Press();
        Game.PlayUntil(() => Storage.IsNearlyFull);
        Game.Play(2);
        Assert.Null(Game.Get<CameraModel>().InvokeFlightGoal());
        Assert.Contains("half as much again", Assert.Single(notes).Text, StringComparison.Ordinal);
        Press();
        Game.PlayUntil(() => Storage.ParticlesInPlayerStorageCount == 0);
    }

    [Fact]
    public void Any_press_ends_the_lap()
    {
        Press();
        Game.Play(0.2);
        Game.Host.Give(new InputEvent(InputEventKind.KeyDown, Key.Z));
        Game.Play(12);
        Assert.False(Storage.IsNearlyFull);
    }

    private void Press()
    {
        // Time passes before the way is looked up, and a way has to exist then: a null from
        // FindWay would throw here.
        Game.Play(1);
        Game.Do(() => Game.Get<WorkAtHand>().FindWay()!());
    }
}
