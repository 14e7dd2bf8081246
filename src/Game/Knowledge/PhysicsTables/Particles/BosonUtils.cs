namespace Quenvell.Utils;

/// <summary>What the groups of the particle chart pay, and which of them are found.</summary>
public static class BosonUtils
{
    public static ResourceTypeEnum GetResourceTypeByBoson(BosonCategoryEnum category) =>
        category == BosonCategoryEnum.Lepton ? ResourceTypeEnum.Electron : ResourceTypeEnum.Quark;

    /// <summary>The player catches quarks and electrons. What only acts between them he never does.</summary>
    public static bool CanBeFound(BosonCategoryEnum category) => category is BosonCategoryEnum.Quark or BosonCategoryEnum.Lepton;
}
