namespace Quenvell.Data;

public sealed class GravitonConfigurationsSO : IConfigurationAsset
{
    public Dictionary<StructureTypeEnum, GravitonConfigurationSO> Gravitons { get; set; } = [];
}
