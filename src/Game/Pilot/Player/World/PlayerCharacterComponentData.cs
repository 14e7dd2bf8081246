namespace Quenvell.Game.ECS;

/// <summary>Marks the one entity that is the player.</summary>
public struct PlayerCharacterComponentData;

public static class PlayerEntity
{
    /// <summary>Where the player flies, for systems that run only while there is one.</summary>
    public static Vector3 PlayerPlace(this World world) => world.Get<Transform>(world.Singleton<PlayerCharacterComponentData>().Entity).Position;

    /// <summary>Where the player flies; null while he is nowhere.</summary>
    public static Vector3? FindPlayerPlace(this World world) => world.Singleton<PlayerCharacterComponentData>().Exists ? world.PlayerPlace() : null;
}
