/*
 * Turns a kind of capsule into a list of rewards. Draw picks one of the fillings configured for
 * that kind, and DrawOne makes a reward for each entry of its list, either from the resource pool
 * or from the blueprints. Nothing is paid or unlocked here: the rewards are plain data, which the
 * opening scene shows and SchrodingerCapsuleManager pays.
 */
namespace Quenvell.Game;

/// <summary>Draws what a capsule holds.</summary>
public sealed class SchrodingerCapsuleDrops(
    SchrodingerCapsuleConfigurationListSO capsules, SchrodingerCapsuleResourceRewardSO resources, SchrodingerCapsuleBlueprintRewardsSO recipes,
    BlueprintMediator blueprints, QuestMediator quests, EconomyMediator economy, SeededRandom random)
{
    /// <summary>Returns the rewards in the order of display, or nothing for a capsule without a configuration.</summary>
    public IReadOnlyList<BaseDropRewardData> Draw(ResourceTypeEnum capsule)
    {
        var fillings = capsules.AvailableCapsules.FindAll(filling => filling.CapsuleType == capsule);
        // The query is run once, into a finished list, so the rewards that are shown are those
        // that are paid. An entry of another kind gives null and is left out, so the list can be
        // shorter than RewardList, or empty.
        return fillings.Count == 0 ? [] : [.. random.Pick(fillings).RewardList.Select(DrawOne).OfType<BaseDropRewardData>()];
    }

    private BaseDropRewardData? DrawOne(SchrodingerCapsuleRewardTypeEnum kind) => kind switch
    {
        SchrodingerCapsuleRewardTypeEnum.Resource => DropOf(random.Pick(resources.AvailableResourceRewards)),
        SchrodingerCapsuleRewardTypeEnum.Blueprint => DropOf(NextBlueprint()),
        _ => null,
    };

    /// <summary>The collider, and later the mixer, need a certain blueprint to start. It comes first.</summary>
    private BlueprintTypeEnum NextBlueprint()
    {
        // Carbon12 is wanted until Quest013Mission02 is completed, and H2S from then on. While the
        // wanted one is locked, chance plays no part; once it is unlocked, the pool decides.
        var first = quests.IsCompleted(MissionIDTypeEnum.Quest013Mission02) ? BlueprintTypeEnum.H2S : BlueprintTypeEnum.Carbon12;
        return blueprints.IsBlueprintUnlocked(first) ? random.Pick(recipes.AvailableBlueprintList) : first;
    }

    private ResourceDropRewardData DropOf(SchrodingerCapsuleResourceRewardDataEntry entry)
    {
        // The amount grows with the level of the economy. The cast cuts off the fraction before
        // rounding, for example 1234.7 to 1234. Text and payment both use the rounded count.
        var count = MathUtils.CeilToNearest100((int)economy.GetLevelScaleValue(entry.BaseCount));
        return new ResourceDropRewardData
        {
            ResourceType = entry.ResourceType,
            Count = count,
            DisplayText = $"{ResourceTexts.NameOf(entry.ResourceType)} {NumberUtils.ToShortScale(count)}",
            VisualPrefab = entry.CustomPrefab ?? resources.VisualPrefabPlaceholder,
            Light = entry.Light,
        };
    }

    private BlueprintDropRewardData DropOf(BlueprintTypeEnum type)
    {
        // The type must have a blueprint, or reading its product below throws. The product serves
        // for the icon; what gets unlocked is decided by BlueprintType.
        var blueprint = blueprints.GetBlueprintSO(type)!;
        return new BlueprintDropRewardData
        {
            BlueprintType = type,
            ResourceType = blueprint.MainProduct,
            DisplayText = $"Blueprint:\n{blueprint.DisplayName}",
            VisualPrefab = recipes.VisualPrefabPlaceholder,
            Light = recipes.Light,
        };
    }
}
