namespace Corvamere.Engine;

/// <summary>
/// Values by file and key. Saving is one step for all files: everything that was put is taken down at the end of one tick and
/// written together, so the files always show one moment of the game. Belongs to the main thread.
/// </summary>
public sealed class SaveStore
{
    /// <summary>A file of its own, which names all others. One that is gone together with its backup is not taken for one that never was.</summary>
    private const string List = "Files", ListKey = "names";

    private readonly SaveSettings _settings;
    private readonly TimeProvider _time;
    private readonly ILogger _log;
    private readonly SaveReader _reader;
    private readonly SaveWriter _writer;
    private readonly Dictionary<string, SaveEntries> _files = [];
    private readonly Dictionary<(string File, string Key), (object? Value, Type Type)> _pending = [];
    private readonly HashSet<string> _changed = [];
    private readonly SaveJsonWriters _json;
    private double _sinceInterval;
    private long? _lastRequested;
    private bool _requested;
    private bool _hasLostValues;

    /// <summary>Opens the save files and finishes a step that the last run began.</summary>
    /// <exception cref="SaveLockedException">The pass phrase does not open them.</exception>
    /// <exception cref="IOException">One cannot be read at present. Nothing is changed, since it may be whole.</exception>
    public SaveStore(ISaveFiles files, SaveSettings settings, TimeProvider time, ILogger<SaveStore> log)
    {
        _settings = settings;
        _json = new SaveJsonWriters(settings.Types);
        _time = time;
        _log = log;
        // What is put while the game starts is written in its first tick.
        _sinceInterval = settings.IntervalSeconds;
        var coding = new SaveCoding(settings);
        var swap = new SaveSwap(files);
        _reader = new SaveReader(files, coding, log);
        _writer = new SaveWriter(files, swap, coding, log);
        _reader.Unlock(settings.Files.Select(FileName));
        swap.Finish();
        foreach (var file in settings.Files) Entries(file);
        LookForLost();
    }

    /// <summary>Why nothing can be saved at present, or null. It is tried again with each save.</summary>
    public string? Trouble => _writer.Trouble;

    /// <summary>Something that was saved could not be read, and no backup had it.</summary>
    public bool HasLost => _hasLostValues || _reader.HasLost;

    public string FileName(string file) => $"{file}.{_settings.Extension}";

    /// <summary>Keeps a value for the next save. A record or collection is written as it is then, not as it is now.</summary>
    public void Put(string file, string key, object? value, Type type) => _pending[(file, key)] = (value, type);

    /// <summary>Reads a value as the given type; false when there is none or it cannot be one.</summary>
    public bool TryGet(string file, string key, Type type, out object? value)
    {
        value = null;
        SavePractice.Begin(type, _settings.Types, _log); // Whatever is read at the start is soon written.
        if (_pending.TryGetValue((file, key), out var put)) TakeDown(file, key, put.Value, put.Type);
        return Entries(file).TryGet(key, out var json) && (SaveJson.TryRead(json, type, out value) || TryRescue(file, key, type, json.ToArray(), out value));
    }

    /// <summary>Takes all save files off the disk. Their values stay known here, so nothing may be saved afterwards: it would bring them back.</summary>
    public void Delete() => _writer.Delete([.. _settings.Files.Append(List).Select(FileName)]);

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

    private void LookForLost()
    {
        if (!Entries(List).TryGet(ListKey, out var json) || !SaveJson.TryRead(json, typeof(string[]), out var names)) return;
        string[] lost = [.. ((string[])names!).Where(file => Entries(file).Count == 0)];
        if (lost.Length == 0) return;
        _hasLostValues = true;
        _log.LogError("The save files {Files} are gone, and so are their backups", string.Join(", ", lost.Select(FileName)));
    }

    /// <summary>Takes a value that makes no sense from the backup, or what is left of it. The next start shall not stumble over it again.</summary>
    private bool TryRescue(string file, string key, Type type, byte[] json, out object? value)
    {
        value = null;
        var copy = _reader.Keep(FileName(file), "unread");
        var isInBackup = _reader.TryReadBackup(FileName(file), key, out var backup) && SaveJson.TryRead(backup, type, out value);
        var isFound = isInBackup || SaveMending.TryRead(json, type, out value);
        _hasLostValues |= !isInBackup;
        _log.LogError(
            "The value {Key} in {File} cannot be read. {Instead} The file as it was is kept as {Copy}",
            key, FileName(file), isInBackup ? "That of the backup is used." : isFound ? "What makes no sense in it is left out." : "It is left out.", copy);
        if (isFound) Entries(file).Put(key, _json.Write((file, key), value, type));
        else Entries(file).Remove(key);
        _changed.Add(file);
        return isFound;
    }

    private void TakeDownAll()
    {
        _requested = false;
        _json.Begin(_pending);
        foreach (var ((file, key), (value, type)) in _pending) TakeDown(file, key, value, type);
        _pending.Clear();
        if (_changed.Count > 0)
        {
            TakeDown(
                List, ListKey, _files.Where(static file => file.Key != List && file.Value.Count > 0).Select(static file => file.Key).Order().ToArray(),
                typeof(string[]));
        }

        using (_writer.HandOver())
        {
            foreach (var file in _changed) _writer.Add(FileName(file), _files[file]);
        }

        _changed.Clear();
    }

    private void TakeDown(string file, string key, object? value, Type type)
    {
        try
        {
            if (Entries(file).Put(key, _json.Write((file, key), value, type))) _changed.Add(file);
        }
        catch (Exception error)
        {
            _log.LogError(error, "The value {Key} cannot be saved in {File}", key, FileName(file));
        }
    }

    private SaveEntries Entries(string file)
    {
        if (_files.TryGetValue(file, out var known)) return known;
        (var entries, var isWhole) = _reader.Read(FileName(file));
        _files[file] = entries;
        if (!isWhole) _changed.Add(file);
        else if (entries.Count > 0) _writer.Know(FileName(file), entries);
        return entries;
    }
}
