namespace Quenvell.Game;

/// <summary>Leads the player to a loose end of the story, either the one they choose or the one closest to its end, and pays each of them once.</summary>
public sealed class LooseEnds(LooseEndProgress progress, QuestsSO configuration, QuestManager quests, GameManager game, SignalBus signalBus)
{
    /// <summary>Grows whenever the player chooses or claims a loose end.</summary>
    public int Changes { get; private set; }

    /// <summary>Whether nothing is left to do and every reward is claimed.</summary>
    public bool AreTied => CountLeft() == 0;

    /// <summary>Whether the player still has to see the ending. Until then no loose end is offered.</summary>
    public bool IsEndingDue => game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue);

    public int CountLeft() => FindLeft().Count();

    /// <summary>Loose ends that aren't done, or whose reward isn't claimed.</summary>
    public IEnumerable<LooseEnd> FindLeft() => FindAll().Where(end => !end.IsDone || IsUnpaid(end));

    /// <summary>Loose ends with a waiting reward come first, then the open ones by their progress, then those that are over.</summary>
    public IReadOnlyList<LooseEnd> FindAll() =>
        [.. progress.FindAll().OrderBy(end => IsUnpaid(end) ? 0 : end.IsDone ? 2 : 1).ThenByDescending(static end => end.Part)];

    /// <summary>
    /// The loose end that the player is led to: the chosen one, otherwise the one closest to its end, preferably one that an errand leads to.
    /// </summary>
    public LooseEnd Find()
    {
        if (IsEndingDue) return Nothing("Every quest is done");
        var all = progress.FindAll();
        return all.FirstOrDefault(IsChosen) ?? all.Where(static end => !end.IsDone).MaxBy(static end => (end.FindErrand is not null, end.Part))
            ?? Nothing("Play on");
    }

    /// <summary>A loose end whose reward waits, or null.</summary>
    public LooseEnd? FindUnpaid() => IsEndingDue ? null : progress.FindAll().FirstOrDefault(IsUnpaid);

    public GoalReward RewardOf(LooseEnd end) => configuration.LooseEndRewards[end.Paid];

    /// <summary>Whether the loose end is done and its reward waits.</summary>
    public bool IsUnpaid(LooseEnd end) => end is { IsDone: true, IsNone: false } && !game.GetSavableFlagByKey(end.Paid);

    public void Claim(LooseEnd end)
    {
        if (!IsUnpaid(end)) return;
        game.SetSavableFlagByKey(end.Paid, true);
        Changes++;
        var reward = RewardOf(end);
        signalBus.Fire(ResourcesSignal.Add(reward.Resources));
        signalBus.Fire(new ExperienceSignal { Experience = reward.Experience });
        var all = FindAll().Count;
        var left = CountLeft();
        signalBus.Fire(new TriumphSignal($"{all - left} OF {all}", left == 0 ? "No loose end is left" : "A loose end tied", end.Outcome)
        {
            Reward = CollectionUtils.ToAmounts(reward.Resources),
        });
        if (left == 0) signalBus.Fire<LooseEndsTiedSignal>();
    }

    /// <summary>Whether the player is led to this loose end.</summary>
    public bool IsFollowed(LooseEnd end) => Find().Paid == end.Paid;

    /// <summary>Leads the player to this loose end from now on.</summary>
    public void Choose(LooseEnd end)
    {
        quests.Follow(end);
        Changes++;
    }

    /// <summary>Whether the player has chosen this loose end and hasn't finished it.</summary>
    public bool IsChosen(LooseEnd end) => end.Paid == quests.FollowedEnd && !end.IsDone;

    private static LooseEnd Nothing(string name) => new LooseEnd(GameManagerSavableFlagKeysEnum.None, name, static () => "", "", "", static () => (1, 1)).Recount();
}
