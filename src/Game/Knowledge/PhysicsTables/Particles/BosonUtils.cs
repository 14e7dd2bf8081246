namespace Quenvell.Utils;

/// <summary>Tells what the groups of particles pay, and which of them can be found.</summary>
public static class BosonUtils
{
    public static ResourceTypeEnum GetResourceTypeByBoson(BosonCategoryEnum category) =>
        category == BosonCategoryEnum.Lepton ? ResourceTypeEnum.Electron : ResourceTypeEnum.Quark;

    /// <summary>The player catches quarks and electrons, but no particles that carry forces.</summary>
    public static bool CanBeFound(BosonCategoryEnum category) => category is BosonCategoryEnum.Quark or BosonCategoryEnum.Lepton;
}
