using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Where values come from that hold over the built-in ones.</summary>
public interface IRemoteConfig
{
    /// <summary>There is something that the last fetch did not bring.</summary>
    bool HasNews { get; }

    /// <summary>The values by key. Fails when they can't be had now; the game then asks again.</summary>
    Task<Dictionary<string, JsonElement>> Fetch();
}
