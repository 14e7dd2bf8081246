/*
 * Holds the settings of the epochs and finds those of one epoch by its type, or null if there are
 * none.
 */
namespace Quenvell.Data;

public sealed class GameProgressConfigurationSO
{
    public List<GameProgressManagerLayerConfigurationSO> LayerConfiguration { get; set; } = [];

    public GameProgressManagerLayerConfigurationSO? GetLayerConfiguration(GameProgressLayerTypeEnum layer) =>
        LayerConfiguration.Find(configuration => configuration.LayerType == layer);
}
