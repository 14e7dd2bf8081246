namespace Quenvell.Data;

/// <summary>The animation sequences of the game.</summary>
public sealed class AnimationsConfigurationSO : IConfigurationAsset
{
    /// <summary>By their kind and the object that they belong to, written as one word.</summary>
    public Dictionary<string, AnimationConfigurationSO> Animations { get; set; } = [];
}
