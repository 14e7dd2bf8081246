using System.Text.Json;

namespace Quenvell.Game;

/// <summary>The values that hold as long as nobody sets others.</summary>
public sealed class FirebaseRemoteConfigDefaults
{
    private readonly Dictionary<string, JsonElement> _defaults;

    public FirebaseRemoteConfigDefaults(ContentFiles files)
    {
        _defaults = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(files.Text("RemoteConfiguration/FirebaseRemoteConfigDefaults.json"))!;
        // Nothing newer than the running game is known.
        var version = JsonSerializer.SerializeToElement(ApplicationUtils.Version);
        _defaults.Add(FirebaseRemoteConfigKeys.AndroidGameVersion, version);
        _defaults.Add(FirebaseRemoteConfigKeys.IosGameVersion, version);
    }

    public IReadOnlyDictionary<string, JsonElement> Retrieve() => _defaults;
}
