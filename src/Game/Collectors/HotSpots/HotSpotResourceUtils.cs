namespace Quenvell.Utils;

/// <summary>Tells which resources fields consume and produce.</summary>
public static class HotSpotResourceUtils
{
    private static readonly ResourceTypeEnum[] Nothing = [];
    private static readonly ResourceTypeEnum[] Quark = [ResourceTypeEnum.Quark];
    private static readonly ResourceTypeEnum[] Nucleon = [ResourceTypeEnum.Nucleon];
    private static readonly ResourceTypeEnum[] Electron = [ResourceTypeEnum.Electron];
    private static readonly ResourceTypeEnum[] Atoms = [ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Helium];
    private static readonly ResourceTypeEnum[] PartsOfAtoms = [ResourceTypeEnum.Nucleon, ResourceTypeEnum.Electron];

    public static ResourceTypeEnum[] GetProductionResourcesBasedOnFieldAndLayerTypes(LayerTypeEnum layer, HotSpotFieldTypeEnum field) => (layer, field) switch
    {
        (LayerTypeEnum.QGP, HotSpotFieldTypeEnum.Gravity) => Quark,
        (LayerTypeEnum.QGP, HotSpotFieldTypeEnum.Magnetic) => Nucleon,
        (LayerTypeEnum.Atom, HotSpotFieldTypeEnum.Gravity) => Electron,
        (LayerTypeEnum.Atom, HotSpotFieldTypeEnum.Magnetic) => Atoms,
        _ => Nothing,
    };

    public static ResourceTypeEnum[] GetRequiredResourcesBasedOnFieldAndLayerTypes(LayerTypeEnum layer, HotSpotFieldTypeEnum field) => (layer, field) switch
    {
        (LayerTypeEnum.QGP, HotSpotFieldTypeEnum.Magnetic) => Quark,
        (LayerTypeEnum.Atom, HotSpotFieldTypeEnum.Magnetic) => PartsOfAtoms,
        _ => Nothing,
    };
}
