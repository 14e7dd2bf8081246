/*
 * Turns game signals and the distance flown into calls of TaskManager.Advance, which picks the
 * matching tasks. Initialize subscribes through Count, which drops signals until the first mission
 * is completed. Tick measures distance by itself and reports it in batches, with the fields
 * holding the sum between frames.
 */
namespace Quenvell.Game;

/// <summary>Counts what the player does for the daily tasks, once the first mission is done.</summary>
public sealed class TaskProgress(
    TaskManager tasks, GlobalBoosters boosters, QuestMediator quests, ExpeditionManager expeditions, CameraModel camera, GameTime time, SignalBus signalBus,
    Lifetime lifetime)
    : IInitializable, ITickable
{
    private const float SecondsBetweenReports = 10;

    /// <summary>
    /// Null if the last measured tick had no camera position, so no distance is added across such a
    /// gap.
    /// </summary>
    private Vector3? _oldPosition;
    private float _totalDistance;
    private float _gameTime;

    private bool IsLocked => !quests.IsCompleted(MissionIDTypeEnum.Quest001Mission01);

    public void Initialize()
    {
        // MakeTasks stores targets through the same NameOf, so a built ConveyorBelt has to become
        // CosmicString here to match its task.
        Count<StructureCreationSignal>(signal => tasks.Advance(DailyTaskTypeEnum.Build, 1, TaskManager.NameOf($"{signal.StructureType}")));
        Count<TimeSpendDailyTaskSignal>(signal => tasks.Advance(DailyTaskTypeEnum.TimeSpend, MathF.Truncate(signal.Value)));
        Count<PlayerStorageUnloadSignal>(OnUnload);
        Count<SpendResourcesDailyTaskSignal>(OnSpent);
        Count<WatchAdTaskSignal>(_ => tasks.Advance(DailyTaskTypeEnum.WatchAd, 1));
        Count<MemoryGameRequestStartSignal>(_ => tasks.Advance(DailyTaskTypeEnum.MemoryGame, 1));
        Count<ClaimExpeditionRewardsSignal>(OnExpeditionClaimed);
    }

    /// <summary>Measures how far the player flies.</summary>
    public void Tick()
    {
        if (time.IsPaused) return;
        var position = camera.InvokeCameraFollowPositionRequested();
        if (position is { } now && _oldPosition is { } old) _totalDistance += Vector3.Distance(old, now);
        _oldPosition = position;
        _gameTime += time.Delta;
        if (_gameTime <= SecondsBetweenReports) return;
        _gameTime = 0;
        // Only whole units count: 12.7 advances the tasks by 12, and the reset below drops the
        // rest. Distance flown while locked is dropped too.
        if (!IsLocked) tasks.Advance(DailyTaskTypeEnum.TravelLength, MathF.Truncate(_totalDistance));
        _totalDistance = 0;
    }

    /// <summary>
    /// The lock is read for each signal and not at subscription, so counting begins as soon as the
    /// mission is done.
    /// </summary>
    private void Count<TSignal>(Action<TSignal> count) => signalBus.Subscribe<TSignal>(
        signal =>
        {
            if (!IsLocked) count(signal);
        },
        lifetime);

    /// <summary>A booster multiplies what was gathered by hand, here as in the wallet.</summary>
    private void OnUnload(PlayerStorageUnloadSignal signal)
    {
        tasks.Advance(DailyTaskTypeEnum.Unload, 1);
        // With a factor of 4, unloading 30 of a resource advances its tasks by 120.
        foreach (var (resource, amount) in signal.Resources) tasks.Advance(DailyTaskTypeEnum.ManualCollect, amount * boosters.Factor, $"{resource}");
    }

    private void OnSpent(SpendResourcesDailyTaskSignal signal)
    {
        foreach (var (resource, amount) in signal.Resource)
        {
            // Spending arrives as a negative amount, so -50 advances the tasks by 50, while zero
            // and gains are skipped.
            if (amount < 0) tasks.Advance(DailyTaskTypeEnum.ResourceSpend, -(float)amount, $"{resource}");
        }
    }

    /// <summary>This runs before the expedition is paid and removed.</summary>
    private void OnExpeditionClaimed(ClaimExpeditionRewardsSignal signal)
    {
        if (expeditions.CanClaim(signal.ExpeditionID)) tasks.Advance(DailyTaskTypeEnum.Expedition, 1);
    }
}
