using System.Text.Json;

namespace Quenvell.Game;

/// <summary>The built-in values, which hold unless others are set.</summary>
public sealed class FirebaseRemoteConfigDefaults
{
    private readonly Dictionary<string, JsonElement> _defaults;

    public FirebaseRemoteConfigDefaults(ContentFiles files)
    {
        _defaults = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(files.Text("RemoteConfiguration/FirebaseRemoteConfigDefaults.json"))!;
        // The latest known version is the running one.
        var version = JsonSerializer.SerializeToElement(ApplicationUtils.Version);
        _defaults.Add(FirebaseRemoteConfigKeys.AndroidGameVersion, version);
        _defaults.Add(FirebaseRemoteConfigKeys.IosGameVersion, version);
    }

    public IReadOnlyDictionary<string, JsonElement> Retrieve() => _defaults;
}
