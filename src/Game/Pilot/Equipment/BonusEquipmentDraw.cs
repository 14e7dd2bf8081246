namespace Quenvell.Game;

/// <summary>Chooses at random which equipment appears, where, and after how long.</summary>
public sealed class BonusEquipmentDraw(
    BonusEquipmentItemSpawnerSO settings, HotSpotGetterManager hotSpots, StructureSitesSO sites, GameECSViewsManager views, SeededRandom random,
    ILogger<BonusEquipmentDraw> logger)
{
    /// <summary>Smallest distance to fields and building sites, whose labels would otherwise hide the equipment.</summary>
    private const float Clearance = 22;

    public double PickSeconds() => random.Between(settings.MinSpawnInterval, settings.MaxSpawnInterval);

    /// <param name="isFirst">Whether the player hasn't met any equipment yet.</param>
    public (BonusEquipmentPoolItem Equipment, Vector3 Place)? Pick(bool isFirst)
    {
        if (settings is { EquipmentPool.Count: > 0, SpawnPoints: [var first, ..] }) return (random.Pick(settings.EquipmentPool), isFirst ? first : PickPlace());
        logger.LogWarning("There is no equipment, or no place, for a bonus.");
        return null;
    }

    private Vector3 PickPlace()
    {
        var layer = views.CurrentLayerType;
        var fields = hotSpots.GetAllHotSpotsOnLayer(layer);
        var free = settings.SpawnPoints.FindAll(place =>
            fields.TrueForAll(field => IsClear(place, field.Place, field.Radius))
            && sites.Sites.Values.All(site => site.LayerType != layer || IsClear(place, site.Position, site.Radius)));
        return random.Pick(free.Count > 0 ? free : settings.SpawnPoints);
    }

    private static bool IsClear(Vector3 place, Vector3 other, float radius) => Vector3.Distance(place.Flat(), other.Flat()) > radius + Clearance;
}
