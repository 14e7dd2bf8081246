namespace Quenvell.Game;

/// <summary>Particles have come into the player's storage.</summary>
public sealed class PlayerStorageCollectSignal
{
    /// <summary>Good while the signal is heard; the next batch comes in the same map.</summary>
    public required Dictionary<ResourceTypeEnum, int> Resources;
}

/// <summary>The player has unloaded the storage.</summary>
public sealed class PlayerStorageUnloadSignal
{
    public Dictionary<ResourceTypeEnum, int> Resources = [];
}

/// <summary>Keeps the player from collecting and unloading, or lets it be.</summary>
public sealed class PlayerStorageBlockSignal
{
    public bool State;
}
