namespace Quenvell.Game.ECS;

/// <summary>
/// A world object that notices the player, as far as its <see cref="ProximityCircle"/> reaches; the circle's category is
/// <see cref="CollisionLayerEnum.Interactable"/>.
/// </summary>
/// <param name="UID">The same as in the record of the manager that owns it; empty for objects that belong to the scene.</param>
public readonly record struct GameEntityComponentData(string UID, GameEntityTypeEnum GameEntityType)
{
    /// <summary>Notices the player around a point, for objects that must do so farther than they reach themselves.</summary>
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
