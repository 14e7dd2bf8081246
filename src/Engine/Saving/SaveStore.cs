using System.Text.Json;

namespace Corvamere.Engine;

/// <summary>
/// Values by file and key. Saving is one step for all files: everything that was put is taken down at the end of one tick and
/// written together, so the files always show one moment of the game. Belongs to the main thread.
/// </summary>
public sealed class SaveStore
{
    private readonly SaveSettings _settings;
    private readonly TimeProvider _time;
    private readonly ILogger _log;
    private readonly SaveReader _reader;
    private readonly SaveWriter _writer;
    private readonly Dictionary<string, Dictionary<string, byte[]>> _files = [];
    private readonly Dictionary<(string File, string Key), (object? Value, Type Type)> _pending = [];
    private readonly HashSet<string> _changed = [];
    private double _sinceInterval;
    private long? _lastRequested;
    private bool _requested;

    /// <summary>Opens the save files and finishes a step that the last run began.</summary>
    public SaveStore(ISaveFiles files, SaveSettings settings, TimeProvider time, ILogger<SaveStore> log)
    {
        _settings = settings;
        _time = time;
        _log = log;
        // What is put while the game starts is written in its first tick.
        _sinceInterval = settings.IntervalSeconds;
        var coding = new SaveCoding(settings);
        var swap = new SaveSwap(files);
        _reader = new SaveReader(files, coding, log);
        _writer = new SaveWriter(swap, coding, log);
        swap.Finish();
    }

    public string FileName(string file) => $"{file}.{_settings.Extension}";

    /// <summary>Keeps a value for the next save. A record or collection is written as it is then, not as it is now.</summary>
    public void Put(string file, string key, object? value, Type type) => _pending[(file, key)] = (value, type);

    /// <summary>Reads a value as the given type; false when there is none or it cannot be one.</summary>
    public bool TryGet(string file, string key, Type type, out object? value)
    {
        value = null;
        if (_pending.TryGetValue((file, key), out var put)) TakeDown(file, key, put.Value, put.Type);
        if (!Entries(file).TryGetValue(key, out var json)) return false;
        try
        {
            value = SaveJson.Read(json, type);
            return true;
        }
        catch (Exception error) when (error is JsonException or NotSupportedException or InvalidOperationException)
        {
            _log.LogError(error, "The value {Key} in {File} cannot be read", key, FileName(file));
            _reader.Keep(FileName(file));
            return false;
        }
    }

    /// <summary>Begins a file anew. What it holds now stays beside it under another name.</summary>
    public void SetAside(string file)
    {
        _reader.SetAside(FileName(file));
        _files[file] = [];
    }

    /// <summary>Asks for a save at the end of this tick, or as soon after it as requests may follow each other.</summary>
    public void Request() => _requested = true;

    /// <summary>Ends a tick: saves when somebody asked for it or the interval has passed.</summary>
    /// <param name="unpausedSeconds">The game time of the tick, 0 while the game is paused.</param>
    public void EndTick(double unpausedSeconds)
    {
        _sinceInterval += unpausedSeconds;
        var intervalPassed = unpausedSeconds > 0 && _sinceInterval >= _settings.IntervalSeconds;
        var requestDue = _requested && (_lastRequested is not { } last || _time.GetElapsedTime(last) >= _settings.RequestSpacing);
        if (intervalPassed) _sinceInterval = 0;
        if (requestDue) _lastRequested = _time.GetTimestamp();
        if (intervalPassed || requestDue)
        {
            TakeDownAll();
            _writer.WriteInBackground();
        }
    }

    /// <summary>Saves now and returns when everything is on the disk: for a game that is minimised, closed or about to fail.</summary>
    public bool SaveAndWait()
    {
        TakeDownAll();
        return _writer.Write();
    }

    /// <summary>Returns when what was taken down so far is on the disk.</summary>
    public bool Flush() => _writer.Write();

    private void TakeDownAll()
    {
        _requested = false;
        foreach (var ((file, key), (value, type)) in _pending) TakeDown(file, key, value, type);
        _pending.Clear();
        _writer.Add(_changed.Select(file => KeyValuePair.Create(FileName(file), _files[file].ToArray())));
        _changed.Clear();
    }

    private void TakeDown(string file, string key, object? value, Type type)
    {
        try
        {
            var json = SaveJson.Write(value, type);
            var entries = Entries(file);
            if (entries.TryGetValue(key, out var old) && json.AsSpan().SequenceEqual(old)) return;
            entries[key] = json;
            _changed.Add(file);
        }
        catch (Exception error)
        {
            _log.LogError(error, "The value {Key} cannot be saved in {File}", key, FileName(file));
        }
    }

    private Dictionary<string, byte[]> Entries(string file)
    {
        if (!_files.TryGetValue(file, out var entries)) _files[file] = entries = _reader.Read(FileName(file));
        return entries;
    }
}
