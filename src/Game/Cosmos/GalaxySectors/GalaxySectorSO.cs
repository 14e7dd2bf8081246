namespace Quenvell.Data;

/// <summary>A kind of galaxy sector.</summary>
public sealed class GalaxySectorSO : IConfigurationAsset
{
    /// <summary>Its areas. The index is the number of an area.</summary>
    public List<GalaxySectorElementSO> GalaxySectorsElements { get; set; } = [];
}
