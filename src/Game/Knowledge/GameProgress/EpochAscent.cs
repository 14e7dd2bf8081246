namespace Quenvell.Game;

/// <summary>
/// The way from an epoch that is full up to the scale that it opens. What the player has earned with it is his when he arrives, so that nothing has to be
/// fetched first.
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

    /// <summary>Where the epoch before the present one leads, as long as only its reward has to be taken for that. None otherwise.</summary>
    public LayerTypeEnum Scale =>
        Ways.TryGetValue(progress.CurrentGameProgressLayer - 1, out var way)
        && quests.GetMissionByType(way.Mission) is { IsCompleted: true, IsClaimed: false }
        && (!way.NeedsWholeQuest || quests.GetQuestDataByType(way.Quest)!.MissionDataList.TrueForAll(static mission => mission.IsCompleted))
            ? way.Scale
            : LayerTypeEnum.None;

    /// <param name="scale">The one that was offered.</param>
    /// <param name="times">How many times he gets his rewards on arrival; 0 if he has them by then.</param>
    /// <param name="leave">Leaves the epochs, as soon as nothing is seen of them.</param>
    /// <returns>Whether the player could go.</returns>
    public async Task<bool> TryRise(LayerTypeEnum scale, Func<int> times, Action leave)
    {
        var (journey, hasLeft, hasArrived) = (lifetime.Part(), false, false);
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

    /// <param name="Scale">Where it leads.</param>
    /// <param name="Quest">It pays for that.</param>
    /// <param name="Mission">To fill the epoch.</param>
    /// <param name="NeedsWholeQuest">The other missions have to be done as well.</param>
    private sealed record Way(LayerTypeEnum Scale, QuestTypeEnum Quest, MissionIDTypeEnum Mission, bool NeedsWholeQuest);
}
