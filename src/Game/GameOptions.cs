using System.Reflection;

namespace Quenvell.Game;

/// <summary>What a start of the game may choose.</summary>
public sealed record GameOptions
{
    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>Switches the debug tools on.</summary>
    public bool Debug { get; init; }

    /// <summary>Whether the game leads from its title into the world by itself. Tests and scenes that show one thing do without.</summary>
    public bool StartsWithTitle { get; init; } = true;

    /// <summary>The lessons and quests that a new game counts as done. By default none.</summary>
    public NewGameSO Beginning { get; init; } = new();

    /// <summary>Installers on top of the game's own features, for scenes that are only looked at or tested.</summary>
    public IReadOnlyList<object> Installers { get; init; } = [];

    public IReadOnlyList<Assembly> ContentAssemblies { get; init; } = [];
}
