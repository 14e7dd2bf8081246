namespace Quenvell.Data;

/// <summary>A reward that comes out of a capsule.</summary>
public abstract record BaseDropRewardData
{
    /// <summary>Key of the template that shows the reward.</summary>
    public required string VisualPrefab { get; init; }

    public abstract string DisplayText { get; }

    /// <summary>The resource, or the product of the blueprint. None for an upgrade.</summary>
    public required ResourceTypeEnum ResourceType { get; init; }

    /// <summary>Colour of the light of the reward, as #RRGGBB.</summary>
    public required string Light { get; init; }

    /// <summary>Who or what needs the reward. Empty if it has no special use.</summary>
    public string Note { get; init; } = "";

    /// <summary>A remark about the reward for the player.</summary>
    public virtual string Remark => Note;

    /// <summary>Whether this is the special reward of a golden capsule.</summary>
    public bool IsTreasure { get; init; }

    public abstract SchrodingerCapsuleRewardTypeEnum GetRewardType();
}

public sealed record ResourceDropRewardData : BaseDropRewardData
{
    public required double Count { get; init; }

    /// <summary>The factor of the booster that is part of the amount.</summary>
    public int Boost { get; init; } = 1;

    public override string Remark => Note.Length == 0 && Boost > 1 ? $"×{Boost} thanks to your booster" : Note;

    public override string DisplayText =>
        (Count == 1 ? ResourceTexts.NameOf(ResourceType) : ResourceTexts.Tell(ResourceType, Count)) + (Remark.Length > 0 ? $"\n<small>{Remark}</small>" : "");

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Resource;

    /// <summary>Returns both amounts of the same resource as one reward.</summary>
    public ResourceDropRewardData With(ResourceDropRewardData more) =>
        this with { Count = Count + more.Count, Note = more.Note.Length > 0 ? more.Note : Note };
}

public sealed record BlueprintDropRewardData : BaseDropRewardData
{
    public required BlueprintTypeEnum BlueprintType { get; init; }

    public required string Name { get; init; }

    public override string DisplayText => $"Blueprint:\n{Name} <small>{Note}</small>";

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Blueprint;
}

/// <summary>The next level of an upgrade of the pilot.</summary>
public sealed record UpgradeDropRewardData : BaseDropRewardData
{
    public required UpgradeTypeEnum Upgrade { get; init; }

    public required string Name { get; init; }

    public override string DisplayText => $"A level for your suit: {Name}\n<small>{Note}</small>";

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Treasure;
}
