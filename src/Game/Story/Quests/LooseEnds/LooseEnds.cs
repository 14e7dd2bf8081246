namespace Quenvell.Game;

/// <summary>
/// Leads the player to a loose end of the story, either the one they choose or the one closest to its end. Pays each of them once, and its stages before.
/// </summary>
public sealed class LooseEnds(
    SaveManager saveManager, LooseEndProgress progress, QuestsSO configuration, QuestRewards rewards, GameManager game, SignalBus signalBus)
    : SavableObject(saveManager, SaveFileEnum.Quests, SaveKeysEnum.QuestManager), IInitializable
{
    [SaveField] private Dictionary<GameManagerSavableFlagKeysEnum, int> _endStagesClaimed = [];
    [SaveField] private GameManagerSavableFlagKeysEnum _followedEnd;

    /// <summary>Grows whenever the player chooses or claims a loose end.</summary>
    public int Changes { get; private set; }

    /// <summary>The <see cref="LooseEnd.Paid"/> flag of the loose end that the player has chosen.</summary>
    public GameManagerSavableFlagKeysEnum FollowedEnd => _followedEnd;

    /// <summary>Whether nothing is left to do and every reward is claimed.</summary>
    public bool AreTied => CountLeft() == 0;

    /// <summary>Whether the player still has to see the ending. Until then no loose end is offered.</summary>
    public bool IsEndingDue => game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue);

    public void Initialize() => LoadFields();

    public int CountLeft() => FindLeft().Count();

    /// <summary>Loose ends that aren't done, or whose reward isn't claimed.</summary>
    public IEnumerable<LooseEnd> FindLeft() => FindAll().Where(end => !end.IsDone || IsUnpaid(end));

    /// <summary>Loose ends with a waiting reward come first, then the open ones by their progress, then those that are over.</summary>
    public IReadOnlyList<LooseEnd> FindAll() =>
        [.. progress.FindAll().OrderBy(end => IsUnpaid(end) ? 0 : end.IsDone ? 2 : 1).ThenByDescending(static end => end.Part)];

    /// <summary>
    /// The loose end that the player is led to: the chosen one, otherwise the one closest to its end, preferably one that an errand leads to now.
    /// </summary>
    public LooseEnd Find()
    {
        if (IsEndingDue) return Nothing("Every quest is done");
        var all = progress.FindAll();
        return all.FirstOrDefault(IsChosen) ?? all.Where(static end => !end.IsDone).MaxBy(static end => (CanGoOn(end), end.Part)) ?? Nothing("Play on");
    }

    /// <summary>A loose end whose reward waits, or null.</summary>
    public LooseEnd? FindUnpaid() => IsEndingDue ? null : progress.FindAll().FirstOrDefault(IsUnpaid);

    /// <summary>Returns the stage at which the loose end pays next. Null if only its end is left, or nothing.</summary>
    public MissionStage? FindStage(LooseEnd end) => IsPaid(end) ? null : FindStages(end).ElementAtOrDefault(CountStagesClaimed(end));

    /// <summary>Returns all that the loose end still pays, beginning with the next reward. An empty reward if it has paid everything.</summary>
    public IEnumerable<GoalReward> FindRewards(LooseEnd end) => IsPaid(end)
        ? [new GoalReward()]
        : FindStages(end).Skip(CountStagesClaimed(end)).Select(static stage => stage.Reward).Append(configuration.LooseEndRewards[end.Paid]);

    /// <summary>Whether a stage of the loose end is reached or all of it is done, and the reward for that waits.</summary>
    public bool IsUnpaid(LooseEnd end) =>
        !end.IsNone && !IsPaid(end) && (FindStage(end) is { } stage ? end.Done >= stage.Value : end.IsDone);

    /// <summary>Returns how many stages of the loose end were paid.</summary>
    internal int CountStagesClaimed(LooseEnd end) => _endStagesClaimed.GetValueOrDefault(end.Paid);

    public void Claim(LooseEnd end)
    {
        if (!IsUnpaid(end)) return;
        Changes++;
        var reward = FindRewards(end).First();
        if (FindStage(end) is { } stage)
        {
            _endStagesClaimed[end.Paid] = CountStagesClaimed(end) + 1;
            SaveFields(forceImmediateWrite: true);
            rewards.Pay(reward, new TriumphSignal($"{stage.Value} OF {end.All}", stage.Title, stage.Brings));
            return;
        }

        game.SetSavableFlagByKey(end.Paid, true);
        var all = FindAll().Count;
        var left = CountLeft();
        rewards.Pay(reward, new TriumphSignal($"{all - left} OF {all}", left == 0 ? "No loose end is left" : "A loose end tied", end.Outcome));
        if (left == 0) signalBus.Fire<LooseEndsTiedSignal>();
    }

    /// <summary>
    /// Returns what the player should save for loose ends, with their names: all for the chosen one, and for others what they can have within a day.
    /// </summary>
    public IEnumerable<(string Name, IReadOnlyDictionary<ResourceTypeEnum, int> Price)> FindPrices() =>
        from end in progress.FindAll()
        where !end.IsDone
        let price = (IsChosen(end) ? end.FindPrice : end.FindNearPrice)?.Invoke()
        where price is not null
        select (end.Name, price);

    /// <summary>Whether the player should keep the whole price of the loose end.</summary>
    public bool IsSavedFor(LooseEnd end) => IsChosen(end) || end.MustWait?.Invoke() is not true;

    /// <summary>Whether the player is led to this loose end.</summary>
    public bool IsFollowed(LooseEnd end) => Find().Paid == end.Paid;

    /// <summary>Leads the player to this loose end from now on.</summary>
    public void Choose(LooseEnd end)
    {
        _followedEnd = end.Paid;
        SaveFields(forceImmediateWrite: false);
        Changes++;
    }

    /// <summary>Whether the player has chosen this loose end and hasn't finished it.</summary>
    public bool IsChosen(LooseEnd end) => end.Paid == _followedEnd && !end.IsDone;

    private static bool CanGoOn(LooseEnd end) => end.FindErrand is not null && end.MustWait?.Invoke() is not true;

    private bool IsPaid(LooseEnd end) => game.GetSavableFlagByKey(end.Paid);

    private List<MissionStage> FindStages(LooseEnd end) => configuration.LooseEndStages.GetValueOrDefault(end.Paid) ?? [];

    private static LooseEnd Nothing(string name) =>
        new LooseEnd(GameManagerSavableFlagKeysEnum.None, name, static () => "", "", "", static () => (1, 1)).Recount();
}
