using System.Text.Json;

namespace Quenvell.Game;

/// <summary>A source of values that override the built-in ones.</summary>
public interface IRemoteConfig
{
    /// <summary>Whether the values have changed since the last fetch.</summary>
    bool HasNews { get; }

    /// <summary>Returns the values by key. Throws if they are not available now, and the game then tries again.</summary>
    Task<Dictionary<string, JsonElement>> Fetch();
}
