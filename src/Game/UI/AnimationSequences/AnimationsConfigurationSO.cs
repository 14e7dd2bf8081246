namespace Quenvell.Data;

public sealed class AnimationsConfigurationSO : IConfigurationAsset
{
    /// <summary>The sequences by key. A key consists of the <see cref="AnimationTypeEnum"/>, followed by the id of the object.</summary>
    public Dictionary<string, AnimationConfigurationSO> Animations { get; set; } = [];
}
