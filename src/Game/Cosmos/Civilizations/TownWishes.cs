namespace Quenvell.Game;

/// <summary>What towns ask the player for, and pay. Once he has granted a wish they rest, and then ask for more of the same.</summary>
public sealed class TownWishes(
    CivilizationManager towns, CivilizationsSO settings, TownStages stages, ResourcesMediator wallet, Savings savings, TimeManager timers, SignalBus signalBus)
{
    public static bool IsGranted(CivilizationData town, int index) =>
        town.CivilizationTaskBasicData.Find(index, static (task, index) => task.TaskIndex == index) is not null;

    /// <summary>
    /// One of its wishes as it is now, or was when it was granted: each time there is more to it. Whoever has relatives elsewhere begins where they went on.
    /// </summary>
    public CivilizationBasicTaskSO? Get(CivilizationData town, int index)
    {
        var times = town.DeliveriesByTask.GetValueOrDefault(index);
        return GetAfter(times > 0 && IsGranted(town, index) ? times - 1 : times, town, index);
    }

    /// <summary>What it will ask for in place of a wish that was granted.</summary>
    public CivilizationBasicTaskSO? GetNext(CivilizationData town, int index) => GetAfter(town.DeliveriesByTask.GetValueOrDefault(index), town, index);

    /// <summary>All that it ever asks for.</summary>
    public IEnumerable<CivilizationBasicTaskSO> GetAll(CivilizationData town)
    {
        for (var index = 0; Get(town, index) is { } wish; index++) yield return wish;
    }

    /// <summary>What it asks for now.</summary>
    public IEnumerable<CivilizationBasicTaskSO> FindOpen(CivilizationData town) => GetAll(town).Where((_, index) => !IsGranted(town, index));

    /// <summary>It asks for something that the player has and doesn't need himself.</summary>
    public bool CanGrant(CivilizationData town) => CanGrant(town, ResourceTypeEnum.None);

    /// <summary>The town asks for something that the player can spare, and pays at least so much of the reward.</summary>
    public bool CanGrant(CivilizationData town, ResourceTypeEnum reward, double least = 0)
    {
        for (var index = 0; Get(town, index) is { } wish; index++)
        {
            var isMeant = reward == ResourceTypeEnum.None || (wish.RewardType == reward && wish.RewardValue >= least);
            if (isMeant && !IsGranted(town, index) && CanSpare(wish)) return true;
        }

        return false;
    }

    /// <summary>A town around the star asks for something that the player can spare.</summary>
    public bool CanGrantAround(string star)
    {
        foreach (var town in towns.GetDataFromSave()) if (town.ParentUID == star && CanGrant(town)) return true;
        return false;
    }

    /// <summary>How many of its wishes the player could grant now, one after another.</summary>
    public int CountGrantable(CivilizationData town) => FindGrantable(town, []).Count;

    /// <summary>
    /// What the player could grant to all towns that wait for something. Nothing that he has is promised twice: it goes first to who becomes more with it,
    /// then to who has come furthest.
    /// </summary>
    public IReadOnlyList<(CivilizationData Town, List<CivilizationBasicTaskSO> Wishes)> FindTogether()
    {
        var given = new Dictionary<ResourceTypeEnum, int>();
        var waiting =
            from town in towns.GetDataFromSave()
            orderby stages.TellGrown(town, CountGrantable(town)).Length > 0 descending, stages.GrowthOf(town) descending
            select (town, FindGrantable(town, given));
        return [.. waiting.Where(static town => town.Item2.Count > 0)];
    }

    /// <summary>Those that the player's goods reach for, when he grants them in this order.</summary>
    /// <param name="wishes">What is asked for.</param>
    /// <param name="given">What he has given away by then.</param>
    public IEnumerable<(int Index, CivilizationBasicTaskSO Wish)> FindPayable(
        IEnumerable<(int Index, CivilizationBasicTaskSO Wish)> wishes, Dictionary<ResourceTypeEnum, int> given)
    {
        foreach (var (index, wish) in wishes)
        {
            var amount = given.GetValueOrDefault(wish.DeliveryResourceType) + wish.Value;
            if (!CanSpare(wish.DeliveryResourceType, amount)) continue;
            given[wish.DeliveryResourceType] = amount;
            yield return (index, wish);
        }
    }

    /// <summary>Who has the most wishes for him, of all but one. First come those whose people has no metropolis yet.</summary>
    public CivilizationData? FindAsking(CivilizationData? except) =>
        towns.GetDataFromSave().Where(town => town != except && CanGrant(town))
            .MaxBy(town => (!stages.HasMetropolis(town.CivilizationType), CountGrantable(town)));

    /// <summary>The player has it and doesn't need it himself.</summary>
    public bool CanSpare(CivilizationBasicTaskSO wish) => CanSpare(wish.DeliveryResourceType, wish.Value);

    /// <summary>The player has so much of the resource and doesn't need it himself.</summary>
    public bool CanSpare(ResourceTypeEnum resource, int amount) => wallet.CheckIfPlayerHasRequiredResource(resource, amount + savings.Of(resource));

    /// <summary>It pays with something that the player still lacks for a mission.</summary>
    public bool PaysWhatIsMissing(CivilizationBasicTaskSO wish) => savings.Of(wish.RewardType) > wallet.ReturnResourceValue(wish.RewardType);

    /// <summary>In how many seconds all of them together will have asked again for what they pay so much for. Null if nobody will.</summary>
    public double? SecondsToPay(ResourceTypeEnum reward, double amount)
    {
        var next =
            from town in towns.GetDataFromSave()
            from task in town.CivilizationTaskBasicData
            let wish = GetNext(town, task.TaskIndex)
            where wish?.RewardType == reward
            let end = timers.RequestTimestampEnd(CivilizationManager.TaskTimer(town.UID, task.TaskIndex), CompletedActionTypeEnum.CivilizationBasicTask)
            orderby end
            select (Seconds: end - timers.GetDateTimeNowInSeconds, wish.RewardValue);
        double? last = null;
        foreach (var (seconds, pay) in next)
        {
            last = seconds;
            amount -= pay;
            if (amount <= 0) break;
        }

        return last;
    }

    /// <summary>Who pays the most of a resource for something that the player can spare, and what for.</summary>
    public (CivilizationSO People, CivilizationBasicTaskSO Wish)? FindOffer(ResourceTypeEnum reward)
    {
        var offers =
            from town in towns.GetDataFromSave()
            from wish in FindOpen(town)
            where wish.RewardType == reward && CanSpare(wish)
            orderby wish.RewardValue descending
            select ((CivilizationSO, CivilizationBasicTaskSO)?)(settings.Civilizations[town.CivilizationType], wish);
        return offers.FirstOrDefault();
    }

    /// <summary>Takes what a town asks for, if the player has it now, and pays the reward. A town that becomes more than it was adds a gift.</summary>
    public void Grant(string uid, int index)
    {
        if (towns.GetDataFromSave(uid) is not { } town || IsGranted(town, index)) return;
        if (Get(town, index) is not { } wish) return;
        if (!wallet.TryPay(wish.DeliveryResourceType, wish.Value)) return;
        towns.NoteDelivery(town, index, wish.Time);
        signalBus.Fire(ResourceSignal.Add(wish.RewardType, wish.RewardValue));
        if (stages.HasRisen(town)) signalBus.Fire(ResourcesSignal.Add(stages.GiftOf(town)));
        signalBus.Fire(new RequiredCivilizationTaskSignal { UID = uid, Index = index });
    }

    private List<CivilizationBasicTaskSO> FindGrantable(CivilizationData town, Dictionary<ResourceTypeEnum, int> given) =>
        [.. FindPayable(FindOpen(town).OrderBy(static wish => wish.Value).Index(), given).Select(static payable => payable.Wish)];

    private CivilizationBasicTaskSO? GetAfter(int times, CivilizationData town, int index)
    {
        if (towns.GetLevel(town)?.CivilizationBasicTasksSO is not { } wishes || index < 0 || index >= wishes.Count) return null;
        foreach (var other in towns.GetDataFromSave())
        {
            if (other == town) break;
            if (other.CivilizationType == town.CivilizationType) times++;
        }

        return wishes[index].After(times);
    }
}
