namespace Quenvell.Game;

/// <summary>
/// Fills capsules with resources and blueprints that the player can use now. Now and then a capsule is golden: then it holds more, and a treasure as well.
/// </summary>
public sealed class SchrodingerCapsuleDrops(
    SchrodingerCapsuleConfigurationListSO capsules, CapsuleGoods goods, CapsuleBlueprints blueprints, SeededRandom random,
    SaveManager saveManager, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.SchrodingerManager), IInitializable
{
    /// <summary>
    /// Decides the filling of the next capsule, and is 0 until that is drawn. The lot stays the same until the capsule is opened, so that neither leaving nor a
    /// restart brings a golden one.
    /// </summary>
    [SaveField] private int _lot;

    /// <summary>The kinds of the treasures since the start of the game. The latest is the last.</summary>
    private readonly List<(ResourceTypeEnum, UpgradeTypeEnum?)> _treasures = [];

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<SchrodingerCapsuleOperationSignal>(_ => SetLot(0), lifetime);
    }

    /// <summary>Returns the rewards in the order of display, or nothing for a capsule without a configuration.</summary>
    public IReadOnlyList<BaseDropRewardData> Draw(ResourceTypeEnum capsule)
    {
        var fillings = capsules.AvailableCapsules.FindAll(filling => filling.CapsuleType == capsule);
        if (fillings.Count == 0) return [];
        var lots = fillings.Sum(static filling => filling.Weight);
        if (_lot == 0) SetLot(1 + random.Below(lots));
        var place = _lot % lots;
        var next = fillings.First(filling => (place -= filling.Weight) < 0);
        var drops = CapsuleHaul.Join(next.RewardList.Select(kind => DrawOne(kind, next.Times)).OfType<BaseDropRewardData>());
        return drops.Count > 0 ? drops : [goods.NextPresent()];
    }

    private void SetLot(int lot)
    {
        _lot = lot;
        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>Returns null if the player would hardly notice the reward.</summary>
    private BaseDropRewardData? DrawOne(SchrodingerCapsuleRewardTypeEnum kind, int times) => kind switch
    {
        SchrodingerCapsuleRewardTypeEnum.Resource => goods.NextCommon(times),
        SchrodingerCapsuleRewardTypeEnum.Blueprint => (BaseDropRewardData?)blueprints.Next() ?? goods.NextPresent(),
        SchrodingerCapsuleRewardTypeEnum.Treasure => ((BaseDropRewardData?)blueprints.NextRare() ?? NextTreasure()) with { IsTreasure = true },
        _ => null,
    };

    /// <summary>Returns a level of the suit, or what a wish lacks. A kind only comes again after all others.</summary>
    private BaseDropRewardData NextTreasure()
    {
        BaseDropRewardData[] choice = [.. goods.FindTreasures()];
        if (choice.Length == 0) return goods.LastTreasure;
        random.Shuffle<BaseDropRewardData>(choice);
        var next = choice.MinBy(treasure => _treasures.IndexOf(KindOf(treasure)))!;
        _treasures.Remove(KindOf(next));
        _treasures.Add(KindOf(next));
        return next;

        static (ResourceTypeEnum, UpgradeTypeEnum?) KindOf(BaseDropRewardData treasure) =>
            (treasure.ResourceType, (treasure as UpgradeDropRewardData)?.Upgrade);
    }
}
