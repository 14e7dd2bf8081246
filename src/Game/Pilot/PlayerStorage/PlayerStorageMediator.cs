namespace Quenvell.Game;

/// <summary>What others may ask about the player's storage.</summary>
public sealed class PlayerStorageMediator(Lazy<PlayerStorageManager> storage)
{
    /// <summary>The live storage.</summary>
    public Dictionary<ResourceTypeEnum, int> GetPlayerStorage() => storage.Value.PlayerStorage;
}
