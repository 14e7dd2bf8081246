using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Small choices that belong to this machine and not to the player's progress.</summary>
public sealed class DevicePreferences
{
    private readonly ILogger<DevicePreferences> _logger;
    private readonly string _file;
    private readonly Dictionary<string, int> _values = [];

    public DevicePreferences(IHost host, ILogger<DevicePreferences> logger)
    {
        (_logger, _file) = (logger, Path.Combine(host.Folders.Settings, "preferences.json"));
        try
        {
            if (File.Exists(_file)) _values = JsonSerializer.Deserialize<Dictionary<string, int>>(File.ReadAllText(_file)) ?? [];
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            logger.LogWarning("The preferences can't be read, and begin anew: {Reason}", exception.Message);
        }
    }

    public int GetInt(string key) => _values.GetValueOrDefault(key);

    public void SetInt(string key, int value)
    {
        _values[key] = value;
        try
        {
            File.WriteAllText(_file, JsonSerializer.Serialize(_values));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            _logger.LogWarning("The preferences can't be kept: {Reason}", exception.Message);
        }
    }
}
