namespace Quenvell.Game;

/// <summary>Sent when particles are added to the player's storage.</summary>
public sealed class PlayerStorageCollectSignal
{
    /// <summary>Only valid during the signal, since the dictionary is reused.</summary>
    public required Dictionary<ResourceTypeEnum, int> Resources;
}

/// <summary>Sent when the player has unloaded the storage.</summary>
public sealed class PlayerStorageUnloadSignal
{
    public Dictionary<ResourceTypeEnum, int> Resources = [];
}
