/*
 * Maps each particle to its settings, such as group and reward.
 */
namespace Quenvell.Data;

public sealed class BosonsConfigurationSO
{
    public Dictionary<BosonTypeEnum, BosonConfigurationSO> Resources { get; set; } = [];
}
