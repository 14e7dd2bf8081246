namespace Quenvell.Data;

/// <summary>A reward that comes out of a capsule.</summary>
public abstract class BaseDropRewardData
{
    /// <summary>Key of the template that shows the reward.</summary>
    public required string VisualPrefab { get; init; }

    public abstract string DisplayText { get; }

    /// <summary>The resource, or the product of the blueprint.</summary>
    public required ResourceTypeEnum ResourceType { get; init; }

    /// <summary>Colour of the light of the reward, as #RRGGBB.</summary>
    public required string Light { get; init; }

    public abstract SchrodingerCapsuleRewardTypeEnum GetRewardType();
}

public sealed class ResourceDropRewardData : BaseDropRewardData
{
    public required double Count { get; set; }

    /// <summary>Small text below the name.</summary>
    public string Note { get; init; } = "";

    public override string DisplayText =>
        $"{ResourceTexts.NameOf(ResourceType)} {NumberUtils.ToShortScale(Count)}{(Note.Length > 0 ? $"\n<small>{Note}</small>" : "")}";

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Resource;
}

public sealed class BlueprintDropRewardData : BaseDropRewardData
{
    public required BlueprintTypeEnum BlueprintType { get; init; }

    public required string Name { get; init; }

    public override string DisplayText => $"Blueprint:\n{Name}";

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Blueprint;
}
