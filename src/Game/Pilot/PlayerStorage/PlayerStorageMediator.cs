namespace Quenvell.Game;

/// <summary>What others may ask about the player's storage.</summary>
public sealed class PlayerStorageMediator
{
    public Func<Dictionary<ResourceTypeEnum, int>?>? StorageRequested { get; set; }

    /// <summary>The live storage.</summary>
    public Dictionary<ResourceTypeEnum, int>? GetPlayerStorage() => StorageRequested?.Invoke();
}
