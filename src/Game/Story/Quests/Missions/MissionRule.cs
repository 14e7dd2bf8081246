namespace Quenvell.Game;

/// <summary>Decides how missions of one kind advance. Features add their rules with <see cref="MissionBindings"/>.</summary>
public abstract class MissionRule(MissionTypeEnum kind)
{
    internal MissionTypeEnum Kind => kind;

    /// <summary>Whether each mission of the kind is counted when it opens, not only the first open one.</summary>
    internal bool CountsEach { get; init; }

    /// <summary>Returns what the player already has when the mission opens. Null leaves the mission as it is.</summary>
    internal virtual int? Count(MissionSO mission) => null;

    /// <summary>Subscribes to the signals that advance the missions.</summary>
    internal abstract void Join(SignalBus signalBus, QuestManager quests, Lifetime owner);
}

internal sealed class EventMissionRule<TSignal>(MissionTypeEnum kind, Func<MissionSO, TSignal, int> gain) : MissionRule(kind)
{
    internal override void Join(SignalBus signalBus, QuestManager quests, Lifetime owner) => signalBus.Subscribe<TSignal>(
        signal =>
        {
            if (quests.Counts(Kind)) Advance(quests, signal);
        },
        owner);

    private void Advance(QuestManager quests, TSignal signal) => quests.Advance(Kind, (mission, progress) => GenericUtils.Add(progress, gain(mission, signal)));
}

/// <summary>Asks a service what the player has: when the mission opens, and at each signal unless signals have a gain of their own.</summary>
internal sealed class CountingMissionRule<TSignal, TService>(
    MissionTypeEnum kind, Func<MissionSO, TService, int?> count, Func<MissionSO, TSignal, TService, int>? gain) : MissionRule(kind)
{
    private TService _service = default!;

    public void Init(TService service) => _service = service;

    internal override int? Count(MissionSO mission) => count(mission, _service);

    internal override void Join(SignalBus signalBus, QuestManager quests, Lifetime owner) => signalBus.Subscribe<TSignal>(
        signal =>
        {
            if (quests.Counts(Kind)) Advance(quests, signal);
        },
        owner);

    private void Advance(QuestManager quests, TSignal signal) =>
        quests.Advance(Kind, (mission, progress) => gain is null ? Count(mission) ?? progress : GenericUtils.Add(progress, gain(mission, signal, _service)));
}
