namespace Quenvell.Game;

/// <summary>Adds a feature's objects to the game's scene. Used in the installers of features.</summary>
public static class WorldBindings
{
    /// <summary>Creates an object from a content file when the player enters the world. Objects of earlier features come first.</summary>
    public static void World(this Bindings bind, string file) => bind.Given(new WorldFile(file));
}

internal sealed record WorldFile(string Key);
