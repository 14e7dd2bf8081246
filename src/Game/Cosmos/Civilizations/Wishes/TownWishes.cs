namespace Quenvell.Game;

/// <summary>
/// Knows what towns ask the player for, and what they pay. A granted wish comes again after a while, and then the town asks for more. The further towns of a
/// people that come late ask for the largest amounts from the beginning, since the player is rich by then.
/// </summary>
public sealed class TownWishes(
    CivilizationManager towns, CivilizationsSO settings, TownStages stages, ResourcesMediator wallet, SpareResources spare,
    SignalBus signalBus)
{
    /// <summary>Deliveries that the player doesn't choose one by one may take one in this many of what they own.</summary>
    internal const int OwnedForOne = 3;

    /// <summary>How many wishes the player could have granted in each town when they left it.</summary>
    private readonly Dictionary<CivilizationData, int> _left = [];

    private CivilizationData? _nextMetropolis;

    public static bool IsGranted(CivilizationData town, int index) =>
        town.CivilizationTaskBasicData.Find(index, static (task, index) => task.TaskIndex == index) is not null;

    /// <summary>
    /// Returns a wish as it is now, or as it was when the player granted it. It grows with each delivery. Other towns of the same people have other wishes.
    /// </summary>
    public CivilizationBasicTaskSO? Get(CivilizationData town, int index)
    {
        var times = town.DeliveriesByTask.GetValueOrDefault(index);
        return GetAfter(times > 0 && IsGranted(town, index) ? times - 1 : times, town, index);
    }

    /// <summary>Returns a wish as it will be when it comes again after the player has granted it.</summary>
    public CivilizationBasicTaskSO? GetNext(CivilizationData town, int index) =>
        GetAfter(town.DeliveriesByTask.GetValueOrDefault(index) + (IsGranted(town, index) ? 0 : 1), town, index);

    /// <summary>Returns all wishes of the town, including those that are granted.</summary>
    public IEnumerable<CivilizationBasicTaskSO> GetAll(CivilizationData town)
    {
        for (var index = 0; Get(town, index) is { } wish; index++) yield return wish;
    }

    /// <summary>Returns the wishes that aren't granted yet.</summary>
    public IEnumerable<CivilizationBasicTaskSO> FindOpen(CivilizationData town) => GetAll(town).Where((_, index) => !IsGranted(town, index));

    /// <summary>Returns the wishes of all towns that aren't granted yet.</summary>
    public IEnumerable<(CivilizationData Town, CivilizationBasicTaskSO Wish)> FindOpen() =>
        from town in towns.GetDataFromSave()
        from wish in FindOpen(town)
        select (town, wish);

    /// <summary>Returns how much of a product all towns together ask for at the moment.</summary>
    public int CountWanted(ResourceTypeEnum product) =>
        FindOpen().Where(open => open.Wish.DeliveryResourceType == product).Sum(static open => open.Wish.Value);

    /// <summary>Whether any wish of the town isn't granted yet.</summary>
    public bool HasOpen(CivilizationData town)
    {
        for (var index = 0; Get(town, index) is not null; index++) if (!IsGranted(town, index)) return true;
        return false;
    }

    /// <summary>Whether the town asks for something that the player can spare.</summary>
    public bool CanGrant(CivilizationData town) => CanGrant(town, ResourceTypeEnum.None);

    /// <summary>
    /// Whether the town asks for something that the player can spare, and pays at least this amount of the reward. With None, any reward counts.
    /// </summary>
    public bool CanGrant(CivilizationData town, ResourceTypeEnum reward, double least = 0)
    {
        for (var index = 0; Get(town, index) is { } wish; index++)
        {
            var isMeant = reward == ResourceTypeEnum.None || (wish.RewardType == reward && wish.RewardValue >= least);
            if (isMeant && !IsGranted(town, index) && CanSpare(wish)) return true;
        }

        return false;
    }

    /// <summary>Returns how many wishes of the town the player could grant now, one after another.</summary>
    public int CountGrantable(CivilizationData town) => FindGrantable(town, []).Count;

    /// <summary>Whether the town would reach its next stage if the player granted all they can now.</summary>
    public bool CanRise(CivilizationData town)
    {
        // Most towns have too few wishes, and to count these is much faster.
        return stages.Rises(town, CountSpared(town)) && stages.Rises(town, CountGrantable(town));
    }

    /// <summary>Called when the player leaves a town. They have seen its open wishes and don't want to grant them now.</summary>
    public void Leave(CivilizationData town) => _left[town] = CountSpared(town);

    /// <summary>Whether the player has left the town and can't grant more there than they could then.</summary>
    public bool IsPassedOver(CivilizationData town) => _left.TryGetValue(town, out var left) && CountSpared(town) <= left;

    /// <summary>Returns those wishes for which the player has enough goods if they grant them in this order.</summary>
    /// <param name="given">What the player has already given away. The returned wishes are added.</param>
    public IEnumerable<(int Index, CivilizationBasicTaskSO Wish)> FindPayable(
        IEnumerable<(int Index, CivilizationBasicTaskSO Wish)> wishes, Dictionary<ResourceTypeEnum, int> given) =>
        wishes.Where(wish => TryGive(wish.Wish, given));

    /// <summary>Returns the wishes of the town that the player could grant now, one after another. The smallest come first.</summary>
    /// <inheritdoc cref="FindPayable"/>
    public List<CivilizationBasicTaskSO> FindGrantable(CivilizationData town, Dictionary<ResourceTypeEnum, int> given) =>
        [.. FindOpen(town).Where(CanSpare).OrderBy(static wish => wish.Value).Where(wish => TryGive(wish, given))];

    /// <summary>
    /// Returns the largest town whose people has no metropolis. Towns with a wish that the player can grant and hasn't just left open come first. The answer
    /// stays the same as long as the player can do something for that town. Null if there is no such town.
    /// </summary>
    public CivilizationData? FindNextMetropolis()
    {
        if (_nextMetropolis is not { } last || stages.HasMetropolis(last.CivilizationType) || !IsOpen(last))
        {
            _nextMetropolis = towns.GetDataFromSave().Where(town => !stages.HasMetropolis(town.CivilizationType))
                .MaxBy(town => (IsOpen(town), TownStages.DeliveriesTo(town)));
        }

        return _nextMetropolis;

        bool IsOpen(CivilizationData town) => CanGrant(town) && !IsPassedOver(town);
    }

    /// <summary>Whether the player has what is asked for and doesn't need it for a mission.</summary>
    public bool CanSpare(CivilizationBasicTaskSO wish) => spare.Count(wish.DeliveryResourceType) >= wish.Value;

    /// <summary>Whether the player can spare the goods and keeps most of what they own.</summary>
    public bool LeavesPlenty(CivilizationBasicTaskSO wish) =>
        CanSpare(wish) && wish.Value <= wallet.ReturnResourceValue(wish.DeliveryResourceType) / OwnedForOne;

    /// <summary>Whether the reward is something that the player still lacks for a mission.</summary>
    public bool PaysWhatIsMissing(CivilizationBasicTaskSO wish) => spare.Count(wish.RewardType) < 0;

    /// <summary>Returns the wish that pays the most of a resource for something that the player can spare, and its people. Null if there is none.</summary>
    public (CivilizationSO People, CivilizationBasicTaskSO Wish)? FindOffer(ResourceTypeEnum reward)
    {
        var offers =
            from open in FindOpen()
            where open.Wish.RewardType == reward && CanSpare(open.Wish)
            orderby open.Wish.RewardValue descending
            select ((CivilizationSO, CivilizationBasicTaskSO)?)(settings.Civilizations[open.Town.CivilizationType], open.Wish);
        return offers.FirstOrDefault();
    }

    /// <summary>Takes what a town asks for if the player has it, and pays the reward. A town that reaches a new stage adds a gift.</summary>
    public void Grant(string uid, int index)
    {
        if (towns.GetDataFromSave(uid) is not { } town || IsGranted(town, index)) return;
        if (Get(town, index) is not { } wish) return;
        if (!wallet.TryPay(wish.DeliveryResourceType, wish.Value)) return;
        towns.NoteDelivery(town, index, wish.Time);
        signalBus.Fire(ResourceSignal.AddExactly(wish.RewardType, wish.RewardValue));
        if (stages.HasRisen(town)) signalBus.Fire(ResourcesSignal.AddExactly(stages.GiftOf(town)));
        signalBus.Fire(new RequiredCivilizationTaskSignal { UID = uid, Index = index });
    }

    /// <summary>Returns for how many open wishes the player can spare the goods, each on its own.</summary>
    private int CountSpared(CivilizationData town)
    {
        var count = 0;
        for (var index = 0; Get(town, index) is { } wish; index++) if (!IsGranted(town, index) && CanSpare(wish)) count++;
        return count;
    }

    /// <summary>Adds the wish to what is given away, if the player still has enough for it.</summary>
    private bool TryGive(CivilizationBasicTaskSO wish, Dictionary<ResourceTypeEnum, int> given)
    {
        var amount = given.GetValueOrDefault(wish.DeliveryResourceType) + wish.Value;
        if (spare.Count(wish.DeliveryResourceType) < amount) return false;
        given[wish.DeliveryResourceType] = amount;
        return true;
    }

    private CivilizationBasicTaskSO? GetAfter(int times, CivilizationData town, int index)
    {
        if (index < 0 || towns.GetLevel(town) is not { } level) return null;
        var earlier = towns.IndexOf(town);
        var wishes = level.WishesOf(earlier, out var round);
        if (index >= wishes.Count || wishes[index].Stage > stages.Find(TownStages.DeliveriesTo(town))) return null;
        return wishes[index].After(times + round, isLarge: earlier > 0 && IsLate(town));
    }

    /// <summary>Whether there were as many towns as peoples before.</summary>
    private bool IsLate(CivilizationData town) => towns.GetDataFromSave().IndexOf(town) >= settings.Civilizations.Count;
}
