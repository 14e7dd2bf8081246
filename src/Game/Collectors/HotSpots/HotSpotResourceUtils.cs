namespace Quenvell.Utils;

/// <summary>Tells which resources fields consume and produce.</summary>
public static class HotSpotResourceUtils
{
    private static readonly ResourceTypeEnum[] Nothing = [];
    private static readonly ResourceTypeEnum[] Quark = [ResourceTypeEnum.Quark];
    private static readonly ResourceTypeEnum[] Nucleon = [ResourceTypeEnum.Nucleon];
    private static readonly ResourceTypeEnum[] Electron = [ResourceTypeEnum.Electron];
    private static readonly ResourceTypeEnum[] Atoms = [ResourceTypeEnum.Helium, ResourceTypeEnum.Hydrogen];
    private static readonly ResourceTypeEnum[] PartsOfAtoms = [ResourceTypeEnum.Electron, ResourceTypeEnum.Nucleon];

    public static ResourceTypeEnum[] GetProductionResourcesBasedOnFieldAndLayerTypes(LayerTypeEnum layer, HotSpotFieldTypeEnum field) => (layer, field) switch
    {
        (LayerTypeEnum.QGP, HotSpotFieldTypeEnum.Gravity) => Quark,
        (LayerTypeEnum.QGP, HotSpotFieldTypeEnum.Magnetic) => Nucleon,
        (LayerTypeEnum.Atom, HotSpotFieldTypeEnum.Gravity) => Electron,
        (LayerTypeEnum.Atom, HotSpotFieldTypeEnum.Magnetic) => Atoms,
        _ => Nothing,
    };

    /// <summary>Returns the kind of field that yields the resource, or null if no field does.</summary>
    public static (LayerTypeEnum Layer, HotSpotFieldTypeEnum Field)? FindField(ResourceTypeEnum resource)
    {
        foreach (var layer in (ReadOnlySpan<LayerTypeEnum>)[LayerTypeEnum.QGP, LayerTypeEnum.Atom])
        {
            foreach (var field in (ReadOnlySpan<HotSpotFieldTypeEnum>)[HotSpotFieldTypeEnum.Gravity, HotSpotFieldTypeEnum.Magnetic])
                if (GetProductionResourcesBasedOnFieldAndLayerTypes(layer, field).Contains(resource)) return (layer, field);
        }

        return null;
    }

    public static ResourceTypeEnum[] GetRequiredResourcesBasedOnFieldAndLayerTypes(LayerTypeEnum layer, HotSpotFieldTypeEnum field) => (layer, field) switch
    {
        (LayerTypeEnum.QGP, HotSpotFieldTypeEnum.Magnetic) => Quark,
        (LayerTypeEnum.Atom, HotSpotFieldTypeEnum.Magnetic) => PartsOfAtoms,
        _ => Nothing,
    };
}
