namespace Quenvell.Utils;

public static class BosonUtils
{
    /// <summary>The resource in which a group of particles is rewarded.</summary>
    public static ResourceTypeEnum GetResourceTypeByBoson(BosonCategoryEnum category) =>
        category == BosonCategoryEnum.Lepton ? ResourceTypeEnum.Electron : ResourceTypeEnum.Quark;
}
