namespace Quenvell.Game;

/// <summary>Particles have come into the player's storage.</summary>
public sealed class PlayerStorageCollectSignal
{
    public Dictionary<ResourceTypeEnum, int> Resources = [];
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
