namespace Quenvell.Game.ECS;

/// <summary>
/// An object in the world that notices the player within its <see cref="ProximityCircle"/>. The circle must have the category <see
/// cref="CollisionLayerEnum.Interactable"/>.
/// </summary>
/// <param name="UID">The id in the record of the owning manager, or empty for objects that belong to the scene.</param>
public readonly record struct GameEntityComponentData(string UID, GameEntityTypeEnum GameEntityType)
{
    /// <summary>Creates a separate entity that notices the player, for objects that need a larger radius than their own.</summary>
    public static Entity SpawnDetection(Commands commands, string uid, GameEntityTypeEnum gameEntityType, Vector3 worldPosition, float radius)
    {
        var detection = commands.Create();
        commands.Add(detection, new Transform(worldPosition));
        commands.Add(detection, new ProximityCircle(radius, (uint)CollisionLayerEnum.Interactable));
        commands.Add(detection, new GameEntityComponentData(uid, gameEntityType));
        commands.Add<LayerCleanupComponentData>(detection);
        return detection;
    }
}
