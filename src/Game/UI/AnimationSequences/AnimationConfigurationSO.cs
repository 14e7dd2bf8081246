namespace Quenvell.Data;

/// <summary>An animation sequence.</summary>
public sealed class AnimationConfigurationSO : IConfigurationAsset
{
    /// <summary>The templates that are played one after another.</summary>
    public List<string> AnimationTargetReference { get; set; } = [];
}
