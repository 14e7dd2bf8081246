namespace Quenvell.Game;

/// <summary>Decides how missions of one kind advance. Features add their rules with <see cref="MissionBindings"/>.</summary>
/// <param name="Count">Returns what the player already has when the mission opens. Null leaves the mission as it is.</param>
public abstract record MissionRule(MissionTypeEnum Kind, Func<MissionSO, int?> Count)
{
    /// <summary>Whether each mission of the kind is counted when it opens, not only the first open one.</summary>
    internal bool CountsEach { get; init; }

    /// <summary>Subscribes to the signals that advance the missions.</summary>
    internal abstract void Join(SignalBus signalBus, QuestManager quests, Lifetime owner);
}

/// <param name="Gain">Returns by how much a signal advances a mission. Without it, the mission is counted again at each signal.</param>
internal sealed record MissionRule<TSignal>(MissionTypeEnum Kind, Func<MissionSO, int?> Count, Func<MissionSO, TSignal, int>? Gain) : MissionRule(Kind, Count)
{
    internal override void Join(SignalBus signalBus, QuestManager quests, Lifetime owner) => signalBus.Subscribe<TSignal>(
        signal =>
        {
            if (quests.Counts(Kind)) Advance(quests, signal);
        },
        owner);

    private void Advance(QuestManager quests, TSignal signal) => quests.Advance(
        Kind, (mission, progress) => Gain is null ? Count(mission) ?? progress : GenericUtils.Add(progress, Gain(mission, signal)));
}
