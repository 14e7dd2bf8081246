using System.Text;
using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Reads the values from a file on this machine, and again when the file changes. Without the file there are no values.</summary>
public sealed class LocalRemoteConfig(HostFolders folders, ILogger<LocalRemoteConfig> logger) : IRemoteConfig
{
    private const int MostBytes = 1 << 20;

    private readonly string _file = Path.Combine(folders.Settings, "remote-configuration.json");
    private DateTime _read;
    private Task<Dictionary<string, JsonElement>> _values = Task.FromResult<Dictionary<string, JsonElement>>([]);

    public bool HasNews => File.GetLastWriteTimeUtc(_file) != _read;

    /// <summary>A broken file makes each call fail, but is read only once.</summary>
    public Task<Dictionary<string, JsonElement>> Fetch()
    {
        if (HasNews) _values = Read();
        return _values;
    }

    private async Task<Dictionary<string, JsonElement>> Read()
    {
        _read = File.GetLastWriteTimeUtc(_file);
        if (!File.Exists(_file)) return [];
        logger.LogInformation("Local configuration: {File}", _file);
        using var text = new StreamReader(new MemoryStream(PlainFile.Read(_file, MostBytes)), Encoding.UTF8);
        return JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(await text.ReadToEndAsync()) ?? [];
    }
}
