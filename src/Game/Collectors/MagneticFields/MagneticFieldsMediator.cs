namespace Quenvell.Game;

/// <summary>What others may ask of gluon fields. They are named by the owner of their hot spot.</summary>
public sealed class MagneticFieldsMediator
{
    public Func<bool>? IsUnlockedRequested { get; set; }

    public Func<string, Dictionary<ResourceTypeEnum, int>>? RoomRequested { get; set; }

    public Func<string, Dictionary<ResourceTypeEnum, int>, Dictionary<ResourceTypeEnum, int>>? FeedRequested { get; set; }

    public Action<string, int>? RemoveStoragesRequested { get; set; }

    /// <summary>The player has been told what they are for. Before that they are only to look at.</summary>
    public bool IsUnlocked() => IsUnlockedRequested?.Invoke() ?? false;

    /// <summary>What one would take now, stock included; nothing when it is full.</summary>
    public Dictionary<ResourceTypeEnum, int> GetRoom(string field) => RoomRequested?.Invoke(field) ?? [];

    /// <summary>Gives one what it has room for, and answers what it took. The rest is still the giver's.</summary>
    public Dictionary<ResourceTypeEnum, int> Feed(string field, Dictionary<ResourceTypeEnum, int> resources) => FeedRequested?.Invoke(field, resources) ?? [];

    /// <summary>Takes the full storages that a graviton has used up in the player's absence.</summary>
    public void RemoveStoragesCount(string field, int count) => RemoveStoragesRequested?.Invoke(field, count);
}
