namespace Quenvell.Data;

/// <summary>The epochs in the order of history.</summary>
public sealed class GameProgressConfigurationSO
{
    public List<GameProgressManagerLayerConfigurationSO> LayerConfiguration { get; set; } = [];

    public GameProgressManagerLayerConfigurationSO? GetLayerConfiguration(GameProgressLayerTypeEnum layer) =>
        LayerConfiguration.Find(configuration => configuration.LayerType == layer);
}
