namespace Quenvell.Game;

/// <summary>Chooses blueprints for capsules: those that the player lacks and can use.</summary>
public sealed class CapsuleBlueprints(
    SchrodingerCapsuleBlueprintRewardsSO pool, BlueprintMediator blueprints, ResearchStationManager research, QuestMediator quests, CapsuleGoods goods,
    LackingGoods lacking, SeededRandom random)
{
    /// <summary>First the blueprint that the collider, or later the mixer, needs to start, then a random useful one. Null if there is none left.</summary>
    public BlueprintDropRewardData? Next()
    {
        var hasMixer = quests.IsCompleted(MissionIDTypeEnum.Quest013Mission02);
        var first = hasMixer ? BlueprintTypeEnum.H2S : BlueprintTypeEnum.Carbon12;
        return IsLacking(first) ? DropOf(blueprints.GetBlueprintSO(first)!) : Pick(pool.AvailableBlueprintList);
    }

    /// <summary>Returns a blueprint that otherwise only research finds. Null if the player has all of them, or still lacks a common one.</summary>
    public BlueprintDropRewardData? NextRare()
    {
        if (Next() is not null || Pick(pool.RareBlueprintList) is not { } rare) return null;
        var reasons = lacking.Find().Where(lack => lack.Resource == rare.ResourceType).Select(static lack => lack.Reason);
        return rare with { Note = reasons.FirstOrDefault(rare.Note) };
    }

    /// <summary>Blueprints in research are already paid for.</summary>
    private bool IsLacking(BlueprintTypeEnum type) => !blueprints.IsBlueprintUnlocked(type) && type != research.InProduction?.Type;

    private BlueprintDropRewardData? Pick(List<BlueprintTypeEnum> types)
    {
        BlueprintSO[] useful =
        [
            .. types.Where(IsLacking).Select(blueprints.GetBlueprintSO).OfType<BlueprintSO>()
                .Where(blueprint => blueprint.Requirements.Keys.All(goods.IsKnown)),
        ];
        return useful.Length > 0 ? DropOf(random.Pick(useful)) : null;
    }

    private BlueprintDropRewardData DropOf(BlueprintSO blueprint) => new()
    {
        BlueprintType = blueprint.Type,
        ResourceType = blueprint.MainProduct,
        Name = blueprint.DisplayName,
        Note = $"for the {(blueprint.IsIsotope ? "collider" : "DirizoZud")}",
        VisualPrefab = pool.VisualPrefabPlaceholder,
        Light = pool.Light,
    };
}
