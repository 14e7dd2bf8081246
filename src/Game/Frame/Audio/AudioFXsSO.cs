namespace Quenvell.Data;

/// <summary>The bursts of the interface that sound.</summary>
public sealed class AudioFXsSO : IConfigurationAsset
{
    public Dictionary<UIFXTypeEnum, AudioFXSO> AudioFXs { get; set; } = [];
}
