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
        return Next() is null ? Pick(pool.RareBlueprintList) : null;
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
        Note = TellUse(blueprint),
        VisualPrefab = pool.VisualPrefabPlaceholder,
        Light = pool.Light,
    };

    /// <summary>Names who asks for the product now, otherwise the machine that makes it. Isotopes are also worth making for the atlas.</summary>
    private string TellUse(BlueprintSO blueprint) =>
        lacking.FindForTowns().Where(lack => lack.Resource == blueprint.MainProduct).Select(static lack => StringUtils.Uncapitalize(lack.Reason))
            .FirstOrDefault(blueprint.IsIsotope ? "for the collider and your atlas" : "for the DirizoZud");
}
