namespace Quenvell.Game;

/// <summary>Finds deliveries that are good for the player, in one town or in many.</summary>
public sealed class GoodDeliveries(
    CivilizationManager towns, TownWishes wishes, GoodTrades trades, WishRivals rivals, TownStages stages, NightSupplies supplies,
    ResourcesMediator wallet)
{
    /// <summary>Whether the wish is open and worth granting.</summary>
    /// <param name="sought">The resource for which the player has come.</param>
    public bool IsGood(CivilizationData town, int index, ResourceTypeEnum sought = ResourceTypeEnum.None) =>
        !TownWishes.IsGranted(town, index) && wishes.Get(town, index) is { } wish && trades.IsOne(wish, sought, town);

    /// <summary>Tells in a few words whether the player should grant a wish for which they have the goods.</summary>
    /// <param name="sought">The resource for which the player has come.</param>
    public WishAdvice Advise(CivilizationData town, CivilizationBasicTaskSO wish, ResourceTypeEnum sought)
    {
        if (!wishes.CanSpare(wish)) return new("Better keep it", "You are saving it for a goal of your own.");
        var rival = rivals.Tell(town, wish);
        var doubt = trades.TellDoubt(wish, sought, town);
        var reason = rival.Length > 0 ? rival : doubt;
        if (reason.Length == 0 || trades.AreCounted || stages.Rises(town, deliveries: 1)) return new("Worth it", reason, IsGood: true);
        var isOpen = doubt.Length == 0 || (wish.IsGreat && trades.PaysWell(wish, sought, town));
        return new(isOpen ? "Up to you" : "Better keep it", reason);
    }

    /// <summary>
    /// Returns the indices of all wishes of a town. Those that are worth granting come first, especially if they pay what the player needs, then great ones.
    /// Granted wishes come last.
    /// </summary>
    /// <param name="sought">The resource for which the player has come.</param>
    public int[] Sort(CivilizationData town, ResourceTypeEnum sought)
    {
        var sorted =
            from asked in wishes.GetAll(town).Index()
            orderby
                RankOf(asked.Index, asked.Item),
                asked.Item.RewardType == sought descending,
                wishes.PaysWhatIsMissing(asked.Item) descending
            select asked.Index;
        return [.. sorted];

        int RankOf(int index, CivilizationBasicTaskSO wish)
        {
            if (TownWishes.IsGranted(town, index)) return 4;
            if (IsGood(town, index, sought)) return 0;
            return !wishes.CanSpare(wish) ? 3 : wish.IsGreat ? 1 : 2;
        }
    }

    /// <summary>
    /// Returns the wishes of a town that are worth granting, as far as the player's goods suffice. Those that would make another wish wait, or take what the
    /// player's next absence needs or a large part of their particles, are left to the player.
    /// </summary>
    /// <param name="order">Indices of the wishes. The first ones get the goods.</param>
    /// <param name="sought">The resource for which the player has come.</param>
    public List<int> FindIn(CivilizationData town, IEnumerable<int> order, ResourceTypeEnum sought) =>
        [.. wishes.FindPayable(FindPlain(town, order, sought), FindKept(trades.IsPrecious)).Select(static wish => wish.Index)];

    /// <summary>
    /// Returns deliveries to other towns for which no visit is necessary, without spending anything twice. No town reaches a new stage by them, and they take
    /// nothing that is rare and leave most of every stock.
    /// </summary>
    /// <param name="here">The town that the player visits.</param>
    public List<RoutineDelivery> FindRoutine(CivilizationData here)
    {
        var given = FindKept(static _ => true);
        return
        [
            .. from town in towns.GetDataFromSave()
            where town != here && !wishes.CanRise(town)
            let plain = FindPlain(town, Enumerable.Range(0, wishes.GetAll(town).Count()), ResourceTypeEnum.None)
            from payable in wishes.FindPayable(plain.Where(wish => !rivals.IsRare(wish.Wish.DeliveryResourceType)), given)
            select new RoutineDelivery(town, payable.Index, payable.Wish),
        ];
    }

    /// <summary>
    /// Returns the other town that is most worth a visit: one that can reach its next stage, then one whose people has no metropolis, then the one with the
    /// most wishes that are worth granting. If the player leaves such wishes open here, the towns follow in this order, so that the player comes to all of
    /// them. Those that can't reach their next stage wait until no other town can. Great wishes and those that complete a stage count as well, since the
    /// player has to decide about them. Null if no other town is worth a visit.
    /// </summary>
    /// <param name="here">The town that the player visits.</param>
    public CivilizationData? FindNext(CivilizationData here)
    {
        var worthwhile =
            from town in towns.GetDataFromSave()
            let good = Enumerable.Range(0, wishes.GetAll(town).Count()).Count(index => IsGood(town, index) || IsDecision(town, index))
            where good > 0
            orderby !stages.HasMetropolis(town.CivilizationType) descending, good descending
            select town;
        var waiting = worthwhile.ToList();
        var rising = waiting.FindAll(wishes.CanRise);
        if (rising.Exists(town => town != here)) waiting = rising;
        var next = waiting.Count > 0 ? waiting[(waiting.IndexOf(here) + 1) % waiting.Count] : null;
        return next == here ? null : next;
    }

    private bool IsDecision(CivilizationData town, int index) =>
        !TownWishes.IsGranted(town, index) && wishes.Get(town, index) is { } wish && wishes.CanSpare(wish)
        && (wish.IsGreat || stages.Rises(town, deliveries: 1));

    /// <summary>Returns what the next absence needs, and most of the stocks for which that is asked.</summary>
    private Dictionary<ResourceTypeEnum, int> FindKept(Predicate<ResourceTypeEnum> keepsMost)
    {
        var kept = new Dictionary<ResourceTypeEnum, int>(supplies.Needs);
        foreach (var (resource, owned) in wallet.GetPlayerResources())
        {
            if (keepsMost(resource)) kept[resource] = Math.Max(kept.GetValueOrDefault(resource), int.CreateSaturating(owned - owned / GoodTrades.OwnedForOne));
        }

        return kept;
    }

    private IEnumerable<(int Index, CivilizationBasicTaskSO Wish)> FindPlain(CivilizationData town, IEnumerable<int> order, ResourceTypeEnum sought) =>
        from index in order
        where IsGood(town, index, sought)
        let wish = wishes.Get(town, index)!
        where rivals.Tell(town, wish).Length == 0
        select (index, wish);
}

/// <param name="Verdict">The advice in two or three words.</param>
/// <param name="Reason">What speaks against the wish. Empty if nothing does.</param>
/// <param name="IsGood">Whether the wish is worth granting.</param>
public sealed record WishAdvice(string Verdict, string Reason, bool IsGood = false);

/// <param name="Index">Index of the wish among all wishes of the town.</param>
public sealed record RoutineDelivery(CivilizationData Town, int Index, CivilizationBasicTaskSO Wish);
