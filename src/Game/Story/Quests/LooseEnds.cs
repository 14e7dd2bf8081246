namespace Quenvell.Game;

/// <summary>Leads the player to the loose ends of his story, one that he chooses or the closest one, and pays each of them once.</summary>
public sealed class LooseEnds(LooseEndProgress progress, QuestsSO configuration, QuestManager quests, GameManager game, SignalBus signalBus)
{
    /// <summary>Grows with each choice and each claim.</summary>
    public int Changes { get; private set; }

    /// <summary>Nothing is left to do, and all is paid.</summary>
    public bool AreTied => CountLeft() == 0;

    /// <summary>First the player sees what he has made. Until then nothing leads him on.</summary>
    public bool IsEndingDue => game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue);

    public int CountLeft() => FindLeft().Count();

    /// <summary>Those that are not done, or not paid.</summary>
    public IEnumerable<LooseEnd> FindLeft() => FindAll().Where(end => !end.IsDone || IsUnpaid(end));

    /// <summary>Those whose reward waits, then the others, the closest to its end first, and last what is over.</summary>
    public IReadOnlyList<LooseEnd> FindAll() =>
        [.. progress.FindAll().OrderBy(end => IsUnpaid(end) ? 0 : end.IsDone ? 2 : 1).ThenByDescending(static end => end.Part)];

    /// <summary>The one thing that the player is led to: the one that he has chosen, else the closest one, if possible one that leads him somewhere.</summary>
    public LooseEnd Find()
    {
        if (IsEndingDue) return Nothing("Every quest is done");
        var all = progress.FindAll();
        return all.FirstOrDefault(IsChosen) ?? all.Where(static end => !end.IsDone).MaxBy(static end => (end.FindErrand is not null, end.Part))
            ?? Nothing("Play on");
    }

    /// <summary>One whose reward waits.</summary>
    public LooseEnd? FindUnpaid() => IsEndingDue ? null : progress.FindAll().FirstOrDefault(IsUnpaid);

    public GoalReward RewardOf(LooseEnd end) => configuration.LooseEndRewards[end.Paid];

    /// <summary>Its reward waits.</summary>
    public bool IsUnpaid(LooseEnd end) => end is { IsDone: true, IsNone: false } && !game.GetSavableFlagByKey(end.Paid);

    public void Claim(LooseEnd end)
    {
        if (!IsUnpaid(end)) return;
        game.SetSavableFlagByKey(end.Paid, true);
        Changes++;
        var reward = RewardOf(end);
        signalBus.Fire(ResourcesSignal.Add(reward.Resources));
        signalBus.Fire(new ExperienceSignal { Experience = reward.Experience });
        var (all, left) = (FindAll().Count, CountLeft());
        signalBus.Fire(new TriumphSignal($"{all - left} OF {all}", left == 0 ? "No loose end is left" : "A loose end tied", end.Outcome)
        {
            Reward = CollectionUtils.ToAmounts(reward.Resources),
        });
        if (left == 0) signalBus.Fire<LooseEndsTiedSignal>();
    }

    /// <summary>The player is led to it.</summary>
    public bool IsFollowed(LooseEnd end) => Find().Paid == end.Paid;

    /// <summary>The way leads there from now on.</summary>
    public void Choose(LooseEnd end)
    {
        quests.Follow(end);
        Changes++;
    }

    /// <summary>The player wants to go there, and isn't done with it.</summary>
    public bool IsChosen(LooseEnd end) => end.Paid == quests.FollowedEnd && !end.IsDone;

    private static LooseEnd Nothing(string name) => new LooseEnd(GameManagerSavableFlagKeysEnum.None, name, static () => "", "", "", static () => (1, 1)).Recount();
}
