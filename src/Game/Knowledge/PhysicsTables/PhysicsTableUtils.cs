namespace Quenvell.Utils;

/// <summary>Converts isotopes between the names in the chart and in the wallet.</summary>
public static class PhysicsTableUtils
{
    /// <summary>Converts "Carbon_12" to Carbon12. Returns None for most isotopes, since they aren't in the wallet.</summary>
    public static ResourceTypeEnum ParseIsotopeTypeToResourceType(string isotope) =>
        Enum.TryParse<ResourceTypeEnum>(isotope.Replace("_", "", StringComparison.Ordinal), out var resource) ? resource : ResourceTypeEnum.None;
}
