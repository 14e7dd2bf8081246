namespace Quenvell.Data;

public sealed class GalaxySectorSO : IConfigurationAsset
{
    /// <summary>The areas of the sector. Regions refer to them by index.</summary>
    public List<GalaxySectorElementSO> GalaxySectorsElements { get; set; } = [];
}
