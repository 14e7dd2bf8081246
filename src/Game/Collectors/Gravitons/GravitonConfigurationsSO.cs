namespace Quenvell.Data;

/// <summary>The gravitons.</summary>
public sealed class GravitonConfigurationsSO : IConfigurationAsset
{
    /// <summary>By the structure that they are.</summary>
    public Dictionary<StructureTypeEnum, GravitonConfigurationSO> Gravitons { get; set; } = [];
}
