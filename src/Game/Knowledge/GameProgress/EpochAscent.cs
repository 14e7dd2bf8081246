namespace Quenvell.Game;

/// <summary>
/// Takes the player from a completed epoch to the layer that it opens. The rewards are paid on arrival, so that the player doesn't have to claim them first.
/// </summary>
public sealed class EpochAscent(
    GameProgressManager progress, QuestManager quests, QuestRewards rewards, PlayerManager player, SignalBus signalBus, Waits waits, Lifetime lifetime)
{
    private static readonly Dictionary<GameProgressLayerTypeEnum, Way> Ways = new()
    {
        [GameProgressLayerTypeEnum.Nucleon] =
            new(LayerTypeEnum.Atom, QuestTypeEnum.quest_travel_to_the_atomic_scale, MissionIDTypeEnum.Quest004Mission03, NeedsWholeQuest: true),
        [GameProgressLayerTypeEnum.Atom] =
            new(LayerTypeEnum.Space, QuestTypeEnum.quest_the_first_star, StoryMilestones.OpensSpace, NeedsWholeQuest: false),
    };

    /// <summary>The layer to which the previous epoch leads, if only its reward is left to claim. Otherwise None.</summary>
    public LayerTypeEnum Scale =>
        Ways.TryGetValue(progress.CurrentGameProgressLayer - 1, out var way)
        && quests.GetMissionByType(way.Mission) is { IsCompleted: true, IsClaimed: false }
        && (!way.NeedsWholeQuest || quests.GetQuestDataByType(way.Quest)!.MissionDataList.TrueForAll(static mission => mission.IsCompleted))
            ? way.Scale
            : LayerTypeEnum.None;

    /// <param name="scale">The layer that was offered to the player.</param>
    /// <param name="times">Returns how many times the rewards are paid on arrival, or 0 if they were paid meanwhile.</param>
    /// <param name="leave">Closes the scene of the epochs. Called when that scene is no longer visible.</param>
    /// <returns>Whether the journey has started.</returns>
    public async Task<bool> TryRise(LayerTypeEnum scale, Func<int> times, Action leave)
    {
        var journey = lifetime.Part();
        var hasLeft = false;
        var hasArrived = false;
        signalBus.Subscribe<WormholeAnimationFirstZoomSignal>(Leave, journey);
        signalBus.Subscribe<WormholeAnimationEndSignal>(() => hasArrived = true, journey);
        signalBus.Fire(new WormholeSignal { LayerToSwitch = scale, IsNextLayer = true });
        await waits.Until(() => hasArrived, journey);
        journey.End();
        if (hasLeft && times() is > 0 and var due) rewards.TakeAll(player.GetPlayerPosition() ?? default, due);
        return hasLeft;

        void Leave()
        {
            hasLeft = true;
            leave();
        }
    }

    /// <param name="Quest">The quest with the mission.</param>
    /// <param name="Mission">The mission to fill the epoch.</param>
    /// <param name="NeedsWholeQuest">Whether the other missions of the quest must be completed as well.</param>
    private sealed record Way(LayerTypeEnum Scale, QuestTypeEnum Quest, MissionIDTypeEnum Mission, bool NeedsWholeQuest);
}
