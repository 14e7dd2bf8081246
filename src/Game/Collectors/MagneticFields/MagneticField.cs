namespace Quenvell.Game;

/// <summary>A gluon field and the room in its storages. One storage holds the supplies for one production.</summary>
/// <param name="Data">What only gluon fields have.</param>
public readonly record struct MagneticField(HotSpotData HotSpot, MagneticFieldData Data, LayerTypeEnum Layer)
{
    public ResourceTypeEnum[] Supplies => HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(Layer, HotSpotFieldTypeEnum.Magnetic);

    public ResourceTypeEnum[] Products => HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(Layer, HotSpotFieldTypeEnum.Magnetic);

    /// <summary>Number of particles that a production brings.</summary>
    public int Yield => Products.Length * HotSpot.ParticlesCapacity;

    /// <summary>Whether the next full storage starts a production instead of going into the stock.</summary>
    public bool IsWaiting => HotSpot.FieldState == HotSpotFieldStateEnum.DeliveryResources && Data.FullStorages == 0;

    /// <summary>Number of storages that aren't full.</summary>
    public int FreeStorages => (IsWaiting ? 1 : 0) + Math.Max(0, Data.StorageCount - Data.FullStorages);

    /// <summary>Fill level of the storage that is being filled, from 0 to 1.</summary>
    public float Fill
    {
        get
        {
            var fill = 0f;
            foreach (var resource in Supplies) fill += GetFill(resource);
            return fill / Supplies.Length;
        }
    }

    /// <summary>Returns the fill level of one resource in the storage that is being filled, from 0 to 1.</summary>
    public float GetFill(ResourceTypeEnum resource) => 1 - (float)GetMissing(resource) / Math.Max(1, HotSpot.ParticlesCapacity);

    /// <summary>Returns how much of the resource is missing in the storage that is being filled.</summary>
    public int GetMissing(ResourceTypeEnum resource) => Math.Max(0, HotSpot.ParticlesCapacity - Data.ResourcesInStorage.GetValueOrDefault(resource));
}
