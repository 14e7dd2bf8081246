namespace Quenvell.Game;

/// <summary>How missions of one kind advance. Features add theirs with <see cref="MissionBindings"/>.</summary>
public abstract class MissionRule(MissionTypeEnum kind)
{
    internal MissionTypeEnum Kind => kind;

    /// <summary>Also missions after the first open one are counted when they open.</summary>
    internal bool CountsEach { get; init; }

    /// <summary>What the player has already, when a mission opens. Null leaves the mission as it is.</summary>
    internal virtual int? Count(MissionSO mission) => null;

    /// <summary>Listens to what happens in the game.</summary>
    internal abstract void Join(SignalBus signalBus, QuestManager quests, Lifetime owner);
}

/// <summary>Each signal takes the mission a little further.</summary>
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

/// <summary>The mission asks a service what the player has, when it opens and, unless signals have a gain of their own, at each of them.</summary>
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
