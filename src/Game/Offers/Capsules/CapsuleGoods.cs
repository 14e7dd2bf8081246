namespace Quenvell.Game;

/// <summary>Chooses resources for capsules: what the player lacks now, and never what they would hardly notice.</summary>
public sealed class CapsuleGoods(
    SchrodingerCapsuleResourceRewardSO pool, LackingGoods lacking, BlueprintMediator blueprints, ResourcesMediator wallet, EconomyMediator economy,
    SeededRandom random)
{
    /// <summary>A player who owns this many times the amount in a capsule would hardly notice it.</summary>
    private const int Plenty = 50;

    private const int SharesInTreasure = 2;

    /// <summary>Returns a common resource, or null if the player has plenty of all.</summary>
    /// <param name="times">Factor for the amount.</param>
    public ResourceDropRewardData? NextCommon(int times)
    {
        var welcome = FindCommon().Where(entry => TimesOwned(entry) < Plenty).ToArray();
        return welcome.Length > 0 ? DropOf(random.Pick(welcome), times) : null;
    }

    /// <summary>Returns a share of what towns or research lack, or a common resource. Players with plenty of those get rarer things.</summary>
    public ResourceDropRewardData NextPresent()
    {
        var lacks = lacking.Find().Where(MayGive).ToArray();
        if (lacks.Length == 0) lacks = [.. lacking.FindForLater().Where(MayGive)];
        ResourceDropRewardData[] presents =
        [
            .. lacks.GroupBy(static lack => lack.Resource).Select(kind => random.Pick([.. kind])).Select(ShareOf),
            .. NextCommon(1) is { } common
                ? [common]
                : pool.Presents.Where(present => wallet.ReturnResourceValue(present.ResourceType) < present.Enough).Select(DropOf),
        ];
        return presents.Length > 0 ? random.Pick(presents) : DropOf(FindCommon().MinBy(TimesOwned)!, 1);
    }

    /// <summary>The treasure for players who lack nothing else.</summary>
    public ResourceDropRewardData LastTreasure => DropOf(pool.Treasure);

    /// <summary>Returns all that is missing for a wish, once for each resource.</summary>
    public IEnumerable<ResourceDropRewardData> FindTreasures() =>
        lacking.Find().Where(IsTreasure).GroupBy(static lack => lack.Resource, static (_, kind) => kind.MaxBy(static lack => lack.Missing))
            .Select(lack => DropOf(lack.Resource, lack.Missing, lack.Relief));

    /// <summary>Isotopes are not in the list of discoveries. They count as known if the player has them or can make them.</summary>
    public bool IsKnown(ResourceTypeEnum resource) =>
        wallet.GetPlayerDiscoveredResources().Contains(resource) || wallet.CheckIfPlayerHasRequiredResource(resource)
        || (blueprints.FindRecipe(resource) is { } recipe && blueprints.IsBlueprintUnlocked(recipe.Type));

    /// <summary>A treasure is something that the player has to make, and several ordinary shares of it.</summary>
    private bool IsTreasure(LackingGood lack) =>
        MayGive(lack) && lack.Missing > SharesInTreasure * lack.Share && blueprints.FindRecipe(lack.Resource) is not null;

    /// <summary>Common resources are left out. Cities wish for so much of them, such as quarks, that a part of it would be worth a night.</summary>
    private bool MayGive(LackingGood lack) =>
        IsKnown(lack.Resource) && !pool.AvailableResourceRewards.Exists(entry => entry.ResourceType == lack.Resource);

    /// <summary>Returns the common resources that the player knows, or the first one for a player who knows none.</summary>
    private List<SchrodingerCapsuleResourceRewardDataEntry> FindCommon() =>
        pool.AvailableResourceRewards.FindAll(entry => IsKnown(entry.ResourceType)) is { Count: > 0 } known ? known : pool.AvailableResourceRewards[..1];

    private double TimesOwned(SchrodingerCapsuleResourceRewardDataEntry entry) => wallet.ReturnResourceValue(entry.ResourceType) / CountOf(entry);

    /// <summary>Grows with the level alone, not with the story as other gifts do: players open dozens of capsules at once.</summary>
    private int CountOf(SchrodingerCapsuleResourceRewardDataEntry entry) =>
        MathUtils.CeilToNearest100((int)economy.GetLevelScaleValue(entry.BaseCount));

    private ResourceDropRewardData DropOf(SchrodingerCapsuleResourceRewardDataEntry entry, int times) =>
        DropOf(entry.ResourceType, CountOf(entry) * times) with { VisualPrefab = entry.CustomPrefab ?? pool.VisualPrefabPlaceholder, Light = entry.Light };

    private ResourceDropRewardData ShareOf(LackingGood lack) => DropOf(lack.Resource, lack.Share, lack.Share < lack.Missing ? lack.Reason : lack.Relief);

    private ResourceDropRewardData DropOf(CapsulePresentSO present) => DropOf(present.ResourceType, present.Count, present.Note);

    private ResourceDropRewardData DropOf(ResourceTypeEnum resource, int count, string note = "") =>
        new() { ResourceType = resource, Count = count, Note = note, VisualPrefab = pool.VisualPrefabPlaceholder, Light = pool.Light };
}
