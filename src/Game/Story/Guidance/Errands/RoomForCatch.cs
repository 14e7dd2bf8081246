namespace Quenvell.Game;

/// <summary>
/// Makes sure that the player can catch what their mission in this layer asks for, even with a full storage. Resources that drift everywhere need no such care,
/// and fields with several products get none.
/// </summary>
internal sealed class RoomForCatch(NextWork work, QuestManager quests, PlayerStorageManager storage, GameECSViewsManager views, GameTime time) : ITickable
{
    private (ResourceTypeEnum Resource, int Amount) _catch;

    public void Tick()
    {
        if (!time.IsLookDue() || Find() is var found && found == _catch) return;
        _catch = found;
        storage.Prefer(found.Resource, found.Amount);
    }

    private (ResourceTypeEnum Resource, int Amount) Find()
    {
        if (quests.FindOpen(MissionTypeEnum.CollectResourceToStorage) is null) return default;
        if (work.Find() is not ({ Resource: var resource }, { Lack: ResourceTypeEnum.None, IsGathered: false } place)) return default;
        var needsCare = place.Layer == views.CurrentLayerType && !Shortages.CanCatch(resource) && ComesAlone(resource);
        return needsCare ? (resource, quests.CountToCatch(resource)) : default;
    }

    private static bool ComesAlone(ResourceTypeEnum resource) =>
        HotSpotResourceUtils.FindField(resource) is var (layer, field)
        && HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(layer, field).Length == 1;
}
