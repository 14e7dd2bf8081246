using static Corvamere.Utils.NumberUtils;

namespace Quenvell.Game;

/// <summary>Draws what a capsule holds.</summary>
public sealed class SchrodingerCapsuleDrops(
    SchrodingerCapsuleConfigurationListSO capsules,
    SchrodingerCapsuleBlueprintRewardsSO blueprintPool,
    SchrodingerCapsuleResourceRewardSO resourcePool,
    BlueprintMediator blueprints,
    QuestMediator quests,
    EconomyMediator economy,
    SeededRandom random)
{
    /// <summary>In the order in which they are shown; empty for a capsule that nobody has filled.</summary>
    public IReadOnlyList<BaseDropRewardData> Draw(ResourceTypeEnum capsule)
    {
        var fillings = capsules.AvailableCapsules.FindAll(filling => filling.CapsuleType == capsule);
        if (fillings.Count == 0) return [];
        return [.. random.Pick(fillings).RewardList.Select(DrawOne).OfType<BaseDropRewardData>()];
    }

    private BaseDropRewardData? DrawOne(SchrodingerCapsuleRewardTypeEnum kind) => kind switch
    {
        SchrodingerCapsuleRewardTypeEnum.Resource when resourcePool.AvailableResourceRewards.Count > 0 =>
            DropOf(random.Pick(resourcePool.AvailableResourceRewards)),
        SchrodingerCapsuleRewardTypeEnum.Blueprint when blueprintPool.AvailableBlueprintList.Count > 0 => DropOf(NextBlueprint()),
        _ => null,
    };

    /// <summary>What the collider, and later the mixer, cannot begin without comes first.</summary>
    private BlueprintTypeEnum NextBlueprint()
    {
        var isMixerNext = quests.GetMissionByType(MissionIDTypeEnum.Quest013Mission02) is { IsCompleted: true };
        var first = isMixerNext ? BlueprintTypeEnum.H2S : BlueprintTypeEnum.Carbon12;
        return blueprints.IsBlueprintUnlocked(first) ? random.Pick(blueprintPool.AvailableBlueprintList) : first;
    }

    private ResourceDropRewardData DropOf(SchrodingerCapsuleResourceRewardDataEntry entry)
    {
        var count = MathUtils.CeilToNearest100((int)economy.GetLevelScaleValue(entry.BaseCount));
        return new ResourceDropRewardData
        {
            ResourceType = entry.ResourceType,
            Count = count,
            DisplayText = $"{ResourceTexts.NameOf(entry.ResourceType)} {ToShortScale(count)}",
            VisualPrefab = entry.CustomPrefab ?? resourcePool.VisualPrefabPlaceholder,
            Light = entry.Light,
        };
    }

    private BlueprintDropRewardData DropOf(BlueprintTypeEnum blueprint) => new()
    {
        BlueprintType = blueprint,
        DisplayText = $"Blueprint:\n{blueprint}",
        VisualPrefab = blueprintPool.VisualPrefabPlaceholder,
        Light = blueprintPool.Light,
    };
}
