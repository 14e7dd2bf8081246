namespace Quenvell.Game.ECS;

/// <summary>Marks the pilot's entity. There is only one.</summary>
public struct PlayerCharacterComponentData;

public static class PlayerEntity
{
    /// <summary>Position of the pilot. May only be called while there is a pilot.</summary>
    public static Vector3 PlayerPlace(this World world) => world.Get<Transform>(world.Singleton<PlayerCharacterComponentData>().Entity).Position;

    /// <summary>Position of the pilot, or null if there is none.</summary>
    public static Vector3? FindPlayerPlace(this World world) => world.Singleton<PlayerCharacterComponentData>().Exists ? world.PlayerPlace() : null;
}
