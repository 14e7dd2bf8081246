namespace Quenvell.Game;

/// <summary>Small settings that belong to this computer, not to the player's progress.</summary>
public sealed class DevicePreferences
{
    private readonly SettingsFile _file;
    private readonly Dictionary<string, int> _values;

    public DevicePreferences(HostFolders folders, ILogger<DevicePreferences> logger)
    {
        _file = new SettingsFile(Path.Combine(folders.Settings, "preferences.json"), logger);
        _values = _file.Read<Dictionary<string, int>>() ?? [];
    }

    public int GetInt(string key) => _values.GetValueOrDefault(key);

    public void SetInt(string key, int value)
    {
        if (_values.TryGetValue(key, out var last) && last == value) return;
        _values[key] = value;
        _file.Write(_values);
    }
}
