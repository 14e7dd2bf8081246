namespace Quenvell.Utils;

/// <summary>What a field takes and gives.</summary>
public static class HotSpotResourceUtils
{
    public static ResourceTypeEnum[] GetProductionResourcesBasedOnFieldAndLayerTypes(LayerTypeEnum layer, HotSpotFieldTypeEnum field) => (layer, field) switch
    {
        (LayerTypeEnum.QGP, HotSpotFieldTypeEnum.Gravity) => [ResourceTypeEnum.Quark],
        (LayerTypeEnum.QGP, HotSpotFieldTypeEnum.Magnetic) => [ResourceTypeEnum.Nucleon],
        (LayerTypeEnum.Atom, HotSpotFieldTypeEnum.Gravity) => [ResourceTypeEnum.Electron],
        (LayerTypeEnum.Atom, HotSpotFieldTypeEnum.Magnetic) => [ResourceTypeEnum.Helium, ResourceTypeEnum.Hydrogen],
        _ => [],
    };

    public static ResourceTypeEnum[] GetRequiredResourcesBasedOnFieldAndLayerTypes(LayerTypeEnum layer, HotSpotFieldTypeEnum field) => (layer, field) switch
    {
        (LayerTypeEnum.QGP, HotSpotFieldTypeEnum.Magnetic) => [ResourceTypeEnum.Quark],
        (LayerTypeEnum.Atom, HotSpotFieldTypeEnum.Magnetic) => [ResourceTypeEnum.Electron, ResourceTypeEnum.Nucleon],
        _ => [],
    };
}
