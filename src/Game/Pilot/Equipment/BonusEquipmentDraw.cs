namespace Quenvell.Game;

/// <summary>Chooses at random which equipment appears, where, and after how long.</summary>
public sealed class BonusEquipmentDraw(
    BonusEquipmentItemSpawnerSO settings, HotSpotGetterManager hotSpots, GameECSViewsManager views, SeededRandom random, ILogger<BonusEquipmentDraw> logger)
{
    /// <summary>Smallest distance to a field, whose labels would otherwise hide the equipment.</summary>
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
        var fields = hotSpots.GetAllHotSpotsOnLayer(views.CurrentLayerType);
        var free = settings.SpawnPoints.FindAll(place =>
            fields.TrueForAll(field => Vector2.Distance(new Vector2(place.X, place.Z), field.WorldPosition) > field.Radius + Clearance));
        return random.Pick(free.Count > 0 ? free : settings.SpawnPoints);
    }
}
