namespace Quenvell.Game;

/// <summary>How a feature adds what is seen or heard in the world to the game's scene, in its installer.</summary>
public static class WorldBindings
{
    /// <summary>Something made from a content file when the world is entered, after what the earlier features have there.</summary>
    public static void World(this Bindings bind, string file) => bind.Given(new WorldFile(file));
}

internal sealed record WorldFile(string Key);
