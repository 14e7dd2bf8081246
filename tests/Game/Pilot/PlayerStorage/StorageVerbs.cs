namespace Quenvell.Tests;

/// <summary>Puts resources into the player's storage, as if they had collected them.</summary>
internal static class StorageVerbs
{
    public static void Carry(this PlayedGame game, ResourceTypeEnum resource, int amount) =>
        game.Do(() => game.Get<PlayerStorageManager>().UpdatePlayerStorage(new() { [resource] = amount }));

    /// <summary>Fills the storage with quarks, except for some room.</summary>
    public static void FillStorage(this PlayedGame game, int room = 0) =>
        game.Carry(ResourceTypeEnum.Quark, game.Get<PlayerStorageManager>().FreeSpace - room);
}
