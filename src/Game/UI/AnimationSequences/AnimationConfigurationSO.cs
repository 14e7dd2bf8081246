namespace Quenvell.Data;

public sealed class AnimationConfigurationSO : IConfigurationAsset
{
    /// <summary>Keys of the templates that are played one after another.</summary>
    public List<string> AnimationTargetReference { get; set; } = [];
}
