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

    /// <summary>Returns both rewards as one, or null if they don't belong together.</summary>
    public virtual BaseDropRewardData? With(BaseDropRewardData more) => null;
}

public sealed record ResourceDropRewardData : BaseDropRewardData
{
    public required double Count { get; init; }

    public override string DisplayText =>
        (Count == 1 ? ResourceTexts.NameOf(ResourceType) : ResourceTexts.Tell(ResourceType, Count)) + (Remark.Length > 0 ? $"\n<small>{Remark}</small>" : "");

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Resource;

    public override BaseDropRewardData? With(BaseDropRewardData more) =>
        more is ResourceDropRewardData same && (same.ResourceType, same.IsTreasure) == (ResourceType, IsTreasure)
            ? this with { Count = Count + same.Count, Note = same.Note.Length > 0 ? same.Note : Note }
            : null;
}

public sealed record BlueprintDropRewardData : BaseDropRewardData
{
    public required BlueprintTypeEnum BlueprintType { get; init; }

    public required string Name { get; init; }

    public override string DisplayText => $"Blueprint:\n{Name} <small>{Note}</small>";

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Blueprint;
}

/// <summary>The next levels of an upgrade of the pilot.</summary>
public sealed record UpgradeDropRewardData : BaseDropRewardData
{
    public required UpgradeTypeEnum Upgrade { get; init; }

    public required string Name { get; init; }

    public int Levels { get; init; } = 1;

    /// <summary>What the levels cost in quarks.</summary>
    public required double Price { get; init; }

    public string Caption => Levels == 1 ? "A level for your suit" : $"{Levels} levels for your suit";

    public override string Remark => $"Saves you {ResourceTexts.Tell(ResourceTypeEnum.Quark, Price)}";

    public override string DisplayText => $"{Caption}: {Name}\n<small>{Remark}</small>";

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Treasure;

    public override BaseDropRewardData? With(BaseDropRewardData more) =>
        more is UpgradeDropRewardData same && same.Upgrade == Upgrade ? this with { Levels = Levels + same.Levels, Price = Price + same.Price } : null;
}
