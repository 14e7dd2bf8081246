namespace Quenvell.Data;

/// <summary>An animation sequence.</summary>
public sealed class AnimationConfigurationSO : IConfigurationAsset
{
    /// <summary>The first half of its key.</summary>
    public AnimationTypeEnum AnimationType { get; set; }

    /// <summary>The object it belongs to, the other half of its key.</summary>
    public string ObjectReferenceGUID { get; set; } = "";

    /// <summary>The templates that are played one after another.</summary>
    public List<string> AnimationTargetReference { get; set; } = [];
}
