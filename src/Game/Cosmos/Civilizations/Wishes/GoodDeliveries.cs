namespace Quenvell.Game;

/// <summary>
/// Finds deliveries that the player needn't think about, in one town or in many, since most of every stock is left and nobody else waits for the goods.
/// </summary>
public sealed class GoodDeliveries(
    CivilizationManager towns, TownWishes wishes, WishRivals rivals, TownStages stages, NightSupplies supplies, Savings savings,
    ProductPurpose purpose, BlueprintMediator blueprints, ResourcesMediator wallet)
{
    /// <summary>Deliveries without a visit may take one in this many of what the player owns.</summary>
    private const int OwnedForRoutine = 10;

    /// <summary>The wish for which the player has last set out to get the goods. They have chosen it, so it doesn't advise against itself.</summary>
    public CivilizationBasicTaskSO? Sought { get; set; }

    /// <summary>Tells what the player should know before they grant a wish for which they have the goods.</summary>
    public WishFacts Describe(CivilizationData town, CivilizationBasicTaskSO wish)
    {
        var share = 100 * wish.Value / wallet.ReturnResourceValue(wish.DeliveryResourceType);
        var part = share < 1 ? "Under 1%" : $"{Math.Floor(share)}% of yours";
        var elsewhere = wish == Sought ? part : "Needed elsewhere";
        if (!wishes.CanSpare(wish)) return new(elsewhere, $"You are saving it for \"{savings.GoalOf(wish.DeliveryResourceType)}\".", IsEasy: false);
        var rival = rivals.Tell(town, wish);
        var inShort = rivals.IsOutdone(town, wish) ? elsewhere : part;
        return new(inShort, rival, rival.Length == 0 && (wishes.LeavesPlenty(wish) || IsMadeForTowns(wish.DeliveryResourceType)));
    }

    /// <summary>
    /// Returns the indices of all wishes of a town: first those that pay what the player has come for, then easy ones, great ones, others, and at last those
    /// that are granted. Of each kind, the ones that pay what the player lacks come first.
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

        int RankOf(int index, CivilizationBasicTaskSO wish) =>
            TownWishes.IsGranted(town, index) ? 4
            : !wishes.CanSpare(wish) ? 3
            : wish.RewardType == sought || IsEasy(town, wish) ? 0
            : wish.IsGreat ? 1
            : 2;
    }

    /// <summary>
    /// Returns the wishes of a town that one press grants. All together they leave most of every stock, and what the player's next absence needs.
    /// </summary>
    /// <param name="order">Indices of the wishes. The first ones get the goods.</param>
    public List<int> FindIn(CivilizationData town, IEnumerable<int> order) =>
        [.. wishes.FindPayable(FindEasy(town, order), FindKept(TownWishes.OwnedForOne)).Select(static wish => wish.Index)];

    /// <summary>
    /// Returns deliveries to other towns for which no visit is necessary, without spending anything twice. No town reaches a new stage by them, and they take
    /// nothing that is rare.
    /// </summary>
    /// <param name="here">The town that the player visits.</param>
    public List<RoutineDelivery> FindRoutine(CivilizationData here)
    {
        var given = FindKept(OwnedForRoutine);
        return
        [
            .. from town in towns.GetDataFromSave()
            where town != here && !wishes.CanRise(town)
            let easy = FindEasy(town, Enumerable.Range(0, wishes.GetAll(town).Count()))
            from payable in wishes.FindPayable(easy.Where(wish => !rivals.IsRare(wish.Wish.DeliveryResourceType)), given)
            select new RoutineDelivery(town, payable.Index, payable.Wish),
        ];
    }

    /// <summary>
    /// Returns the other town that is most worth a visit: one that can reach its next stage, then one whose people has no metropolis, then the one with the
    /// most easy wishes. If the player leaves such wishes open here, the towns follow in this order, so that the player comes to all of them. Those that can't
    /// reach their next stage wait until no other town can. Great wishes and those of a town that can rise count as well, since the player has to decide about
    /// them. Null if no other town is worth a visit.
    /// </summary>
    /// <param name="here">The town that the player visits.</param>
    public CivilizationData? FindNext(CivilizationData here)
    {
        var worthwhile =
            from town in towns.GetDataFromSave()
            let canRise = wishes.CanRise(town)
            let count = wishes.FindOpen(town).Count(wish => IsEasy(town, wish) || (wishes.CanSpare(wish) && (wish.IsGreat || canRise)))
            where count > 0
            orderby !stages.HasMetropolis(town.CivilizationType) descending, count descending
            select town;
        var waiting = worthwhile.ToList();
        var rising = waiting.FindAll(wishes.CanRise);
        if (rising.Exists(town => town != here)) waiting = rising;
        var next = waiting.Count > 0 ? waiting[(waiting.IndexOf(here) + 1) % waiting.Count] : null;
        return next == here ? null : next;
    }

    /// <summary>Whether the player has made the goods only because a town asks for them, so that they won't miss them.</summary>
    private bool IsMadeForTowns(ResourceTypeEnum goods) =>
        blueprints.FindRecipe(goods) is not null && purpose.TellSettlers(goods) is null
        && !blueprints.GetBlueprints().Any(recipe => recipe.Requirements.ContainsKey(goods));

    private bool IsEasy(CivilizationData town, CivilizationBasicTaskSO wish) => wishes.LeavesPlenty(wish) && rivals.Tell(town, wish).Length == 0;

    private IEnumerable<(int Index, CivilizationBasicTaskSO Wish)> FindEasy(CivilizationData town, IEnumerable<int> order) =>
        from index in order
        where !TownWishes.IsGranted(town, index)
        let wish = wishes.Get(town, index)
        where wish is not null && IsEasy(town, wish)
        select (index, wish);

    /// <summary>Returns what the next absence needs, and all but a part of every stock.</summary>
    /// <param name="ownedForOne">One in this many may be given away.</param>
    private Dictionary<ResourceTypeEnum, int> FindKept(int ownedForOne)
    {
        var kept = new Dictionary<ResourceTypeEnum, int>(supplies.Needs);
        foreach (var (resource, owned) in wallet.GetPlayerResources())
            kept[resource] = Math.Max(kept.GetValueOrDefault(resource), int.CreateSaturating(owned - owned / ownedForOne));
        return kept;
    }
}

/// <param name="InShort">How much of what the player owns the wish takes, or that the goods do more elsewhere.</param>
/// <param name="Rival">Who or what else needs the goods. Empty if nothing does.</param>
/// <param name="IsEasy">Whether the player needn't think about it.</param>
public sealed record WishFacts(string InShort, string Rival, bool IsEasy);

/// <param name="Index">Index of the wish among all wishes of the town.</param>
public sealed record RoutineDelivery(CivilizationData Town, int Index, CivilizationBasicTaskSO Wish);
