using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Reads the values from a file on this machine, and again when it is saved anew. Without the file there are none.</summary>
public sealed class LocalRemoteConfig(HostFolders folders, ILogger<LocalRemoteConfig> logger) : IRemoteConfig
{
    private readonly string _file = Path.Combine(folders.Settings, "remote-configuration.json");
    private DateTime _read;

    public bool HasNews => File.GetLastWriteTimeUtc(_file) != _read;

    public Task<Dictionary<string, JsonElement>> Fetch()
    {
        _read = File.GetLastWriteTimeUtc(_file);
        if (!File.Exists(_file)) return Task.FromResult<Dictionary<string, JsonElement>>([]);
        logger.LogInformation("Local configuration: {File}", _file);
        return Task.FromResult(JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllText(_file)) ?? []);
    }
}
