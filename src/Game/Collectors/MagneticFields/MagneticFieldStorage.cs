namespace Quenvell.Game;

/// <summary>What fits into the storages of a gluon field. One holds a full portion of each resource that the field is fed with.</summary>
internal static class MagneticFieldStorage
{
    /// <summary>How much more of a resource the storage takes that is being filled.</summary>
    public static int GetMissing(this MagneticFieldData field, HotSpotData hotSpot, ResourceTypeEnum resource) =>
        Math.Max(0, hotSpot.ParticlesCapacity - field.ResourcesInStorage.GetValueOrDefault(resource));

    /// <summary>How full the storage is that is being filled, from 0 to 1.</summary>
    public static float GetFill(this MagneticFieldData field, HotSpotData hotSpot, LayerTypeEnum layer)
    {
        var (required, fill) = (HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic), 0f);
        foreach (var resource in required) fill += field.GetFill(hotSpot, resource);
        return fill / Math.Max(1, required.Length);
    }

    /// <summary>How full of a resource the storage is that is being filled, from 0 to 1.</summary>
    public static float GetFill(this MagneticFieldData field, HotSpotData hotSpot, ResourceTypeEnum resource) =>
        1 - (float)field.GetMissing(hotSpot, resource) / Math.Max(1, hotSpot.ParticlesCapacity);

    /// <summary>It waits to be fed: what comes next goes into production and not into the stock.</summary>
    public static bool IsWaiting(this MagneticFieldData field, HotSpotData hotSpot) =>
        hotSpot.FieldState == HotSpotFieldStateEnum.DeliveryResources && field.FullStorages == 0;

    /// <summary>How many storages are not full.</summary>
    public static int GetFreeStorages(this MagneticFieldData field, HotSpotData hotSpot) =>
        (field.IsWaiting(hotSpot) ? 1 : 0) + Math.Max(0, field.StorageCount - field.FullStorages);
}
