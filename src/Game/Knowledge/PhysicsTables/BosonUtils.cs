namespace Quenvell.Utils;

/// <summary>What the groups of the particle chart pay.</summary>
public static class BosonUtils
{
    public static ResourceTypeEnum GetResourceTypeByBoson(BosonCategoryEnum category) =>
        category == BosonCategoryEnum.Lepton ? ResourceTypeEnum.Electron : ResourceTypeEnum.Quark;
}
