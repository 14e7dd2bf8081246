/*
 * Maps a type of interface effect to its sound timings.
 */
namespace Quenvell.Data;

public sealed class AudioFXsSO : IConfigurationAsset
{
    public Dictionary<UIFXTypeEnum, AudioFXSO> AudioFXs { get; set; } = [];
}
