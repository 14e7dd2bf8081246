namespace Quenvell.Data;

/// <summary>Something that flies out of a capsule.</summary>
public abstract class BaseDropRewardData
{
    /// <summary>The template of what is seen.</summary>
    public required string VisualPrefab { get; init; }

    public abstract string DisplayText { get; }

    /// <summary>What it is, or what the recipe makes.</summary>
    public required ResourceTypeEnum ResourceType { get; init; }

    /// <summary>The colour in which it shines, as #RRGGBB.</summary>
    public required string Light { get; init; }

    public abstract SchrodingerCapsuleRewardTypeEnum GetRewardType();
}

public sealed class ResourceDropRewardData : BaseDropRewardData
{
    public required double Count { get; set; }

    /// <summary>Stands below it.</summary>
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
