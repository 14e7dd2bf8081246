namespace Quenvell.Game;

/// <summary>
/// Chooses what a capsule holds: resources that the player knows, and blueprints that they lack and can use. A player who has plenty of all that gets what
/// their towns or their research still need. Now and then a capsule is golden and holds much more.
/// </summary>
public sealed class SchrodingerCapsuleDrops(
    SchrodingerCapsuleConfigurationListSO capsules, SchrodingerCapsuleBlueprintRewardsSO blueprintPool, SchrodingerCapsuleResourceRewardSO resourcePool,
    BlueprintMediator blueprints, ResearchStationManager research, QuestMediator quests, LackingGoods lacking, ResourcesMediator wallet,
    EconomyMediator economy, SeededRandom random, SaveManager saveManager, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.SchrodingerManager), IInitializable
{
    /// <summary>A player who owns this many times the amount in a capsule would hardly notice it, so other resources are preferred.</summary>
    private const int Plenty = 200;

    /// <summary>
    /// Decides the filling of the next capsule, and is 0 until that is drawn. The lot stays the same until the capsule is opened, so that neither leaving nor a
    /// restart brings a golden one.
    /// </summary>
    [SaveField] private int _lot;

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
        return CapsuleHaul.Join(next.RewardList.Select(kind => DrawOne(kind, next)).OfType<BaseDropRewardData>());
    }

    private void SetLot(int lot)
    {
        _lot = lot;
        SaveFields(forceImmediateWrite: false);
    }

    private BaseDropRewardData? DrawOne(SchrodingerCapsuleRewardTypeEnum kind, SchrodingerCapsuleConsumableConfigurationData filling) =>
        DrawOne(kind, filling.IsGolden) switch
        {
            ResourceDropRewardData resource => resource with { Count = resource.Count * filling.Times, IsGolden = filling.IsGolden },
            { } drop => drop with { IsGolden = filling.IsGolden },
            null => null,
        };

    private BaseDropRewardData? DrawOne(SchrodingerCapsuleRewardTypeEnum kind, bool isGolden) => kind switch
    {
        SchrodingerCapsuleRewardTypeEnum.Blueprint when NextBlueprint(isGolden) is { } blueprint => DropOf(blueprint),
        SchrodingerCapsuleRewardTypeEnum.Blueprint when NextLack() is { } lack => lack,
        not SchrodingerCapsuleRewardTypeEnum.None when resourcePool.AvailableResourceRewards.Count > 0 => NextResource(),
        _ => null,
    };

    /// <summary>
    /// First the blueprint that the collider, or later the mixer, needs to start, then a random useful one, or null. Blueprints in research are already paid
    /// for and are left out.
    /// </summary>
    private BlueprintSO? NextBlueprint(bool isGolden)
    {
        var hasMixer = quests.IsCompleted(MissionIDTypeEnum.Quest013Mission02);
        var first = hasMixer ? BlueprintTypeEnum.H2S : BlueprintTypeEnum.Carbon12;
        if (!blueprints.IsBlueprintUnlocked(first)) return blueprints.GetBlueprintSO(first);
        var useful = FindUseful(blueprintPool.AvailableBlueprintList);
        if (useful.Length == 0 && isGolden) useful = FindUseful(blueprintPool.RareBlueprintList);
        return useful.Length > 0 ? random.Pick(useful) : null;
    }

    private BlueprintSO[] FindUseful(List<BlueprintTypeEnum> pool) =>
    [
        .. pool.Where(type => !blueprints.IsBlueprintUnlocked(type) && type != research.InProduction?.Type)
            .Select(blueprints.GetBlueprintSO).OfType<BlueprintSO>()
            .Where(blueprint => blueprint.Requirements.Keys.All(IsKnown)),
    ];

    private ResourceDropRewardData? NextLack()
    {
        var lacks = lacking.Find().Where(MayGive).ToArray();
        if (lacks.Length == 0) lacks = [.. lacking.FindForLater().Where(MayGive)];
        if (lacks.Length == 0) return null;
        var (resource, amount, reason) = random.Pick([.. random.Pick([.. lacks.GroupBy(static lack => lack.Resource)])]);
        return new ResourceDropRewardData
        {
            ResourceType = resource,
            Count = amount,
            Note = reason,
            VisualPrefab = resourcePool.VisualPrefabPlaceholder,
            Light = resourcePool.Light,
        };
    }

    /// <summary>What capsules hold anyway is left out. Cities wish for so much of that, such as quarks, that a part of it would be worth a night.</summary>
    private bool MayGive(LackingGood lack) =>
        IsKnown(lack.Resource) && !resourcePool.AvailableResourceRewards.Exists(entry => entry.ResourceType == lack.Resource);

    private ResourceDropRewardData NextResource()
    {
        var known = resourcePool.AvailableResourceRewards.FindAll(entry => IsKnown(entry.ResourceType));
        if (known.Count == 0) return DropOf(resourcePool.AvailableResourceRewards[0]);
        var useful = known.FindAll(entry => TimesOwned(entry) < Plenty);
        return useful.Count > 0 ? DropOf(random.Pick(useful)) : NextLack() ?? DropOf(known.MinBy(TimesOwned)!);
    }

    private double TimesOwned(SchrodingerCapsuleResourceRewardDataEntry entry) => wallet.ReturnResourceValue(entry.ResourceType) / CountOf(entry);

    /// <summary>Grows with the level alone, not with the story as other gifts do: players open dozens of capsules at once.</summary>
    private int CountOf(SchrodingerCapsuleResourceRewardDataEntry entry) =>
        MathUtils.CeilToNearest100((int)economy.GetLevelScaleValue(entry.BaseCount));

    /// <summary>Isotopes are not in the list of discoveries. They count as known if the player has them or can make them.</summary>
    private bool IsKnown(ResourceTypeEnum resource) =>
        wallet.GetPlayerDiscoveredResources().Contains(resource) || wallet.CheckIfPlayerHasRequiredResource(resource)
        || (blueprints.FindRecipe(resource) is { } recipe && blueprints.IsBlueprintUnlocked(recipe.Type));

    private ResourceDropRewardData DropOf(SchrodingerCapsuleResourceRewardDataEntry entry) => new()
    {
        ResourceType = entry.ResourceType,
        Count = CountOf(entry),
        VisualPrefab = entry.CustomPrefab ?? resourcePool.VisualPrefabPlaceholder,
        Light = entry.Light,
    };

    private BlueprintDropRewardData DropOf(BlueprintSO blueprint) => new()
    {
        BlueprintType = blueprint.Type,
        ResourceType = blueprint.MainProduct,
        Name = blueprint.DisplayName,
        Note = $"for the {(blueprint.IsIsotope ? "collider" : "DirizoZud")}",
        VisualPrefab = blueprintPool.VisualPrefabPlaceholder,
        Light = blueprintPool.Light,
    };
}
