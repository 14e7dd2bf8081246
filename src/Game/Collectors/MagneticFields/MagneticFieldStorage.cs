namespace Quenvell.Game;

/// <summary>Calculates the room in the storages of a gluon field. One storage holds the supplies for one production.</summary>
internal static class MagneticFieldStorage
{
    /// <summary>Returns how much of the resource is missing in the storage that is being filled.</summary>
    public static int GetMissing(this MagneticFieldData field, HotSpotData hotSpot, ResourceTypeEnum resource) =>
        Math.Max(0, hotSpot.ParticlesCapacity - field.ResourcesInStorage.GetValueOrDefault(resource));

    /// <summary>Returns the fill level of the storage that is being filled, from 0 to 1.</summary>
    public static float GetFill(this MagneticFieldData field, HotSpotData hotSpot, LayerTypeEnum layer)
    {
        var required = HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic);
        var fill = 0f;
        foreach (var resource in required) fill += field.GetFill(hotSpot, resource);
        return fill / Math.Max(1, required.Length);
    }

    /// <summary>Returns the fill level of one resource in the storage that is being filled, from 0 to 1.</summary>
    public static float GetFill(this MagneticFieldData field, HotSpotData hotSpot, ResourceTypeEnum resource) =>
        1 - (float)field.GetMissing(hotSpot, resource) / Math.Max(1, hotSpot.ParticlesCapacity);

    /// <summary>Returns whether the next full storage starts a production instead of going into the stock.</summary>
    public static bool IsWaiting(this MagneticFieldData field, HotSpotData hotSpot) =>
        hotSpot.FieldState == HotSpotFieldStateEnum.DeliveryResources && field.FullStorages == 0;

    /// <summary>Returns the number of storages that aren't full.</summary>
    public static int GetFreeStorages(this MagneticFieldData field, HotSpotData hotSpot) =>
        (field.IsWaiting(hotSpot) ? 1 : 0) + Math.Max(0, field.StorageCount - field.FullStorages);
}
