namespace Quenvell.Utils;

/// <summary>Isotopes under the names that the chart and the wallet have for them.</summary>
public static class PhysicsTableUtils
{
    /// <inheritdoc cref="ParseIsotopeTypeToResourceType"/>
    public static ResourceTypeEnum ResourceOf(IsotopeTypeEnum isotope) => ParseIsotopeTypeToResourceType($"{isotope}");

    /// <summary>"Carbon_12" is "Carbon12" in the wallet. Most isotopes are not there: they are None.</summary>
    public static ResourceTypeEnum ParseIsotopeTypeToResourceType(string isotope) =>
        Enum.TryParse<ResourceTypeEnum>(isotope.Replace("_", "", StringComparison.Ordinal), out var resource) ? resource : ResourceTypeEnum.None;
}
