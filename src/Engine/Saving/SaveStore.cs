namespace Corvamere.Engine;

/// <summary>
/// Saved values by file and key. All files are saved in one step: everything that has changed is collected at the end of a tick and written together, so the
/// files always show the same moment of the game. May only be used on the main thread.
/// </summary>
public sealed class SaveStore
{
    /// <summary>A file that lists all others, so that a missing file without a backup is noticed.</summary>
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

    /// <summary>Opens the save files, and completes a save that was interrupted.</summary>
    /// <exception cref="SaveLockedException">The pass phrase doesn't open the files.</exception>
    /// <exception cref="IOException">A file can't be read now. Nothing is changed, since the file may be intact.</exception>
    public SaveStore(ISaveFiles files, SaveSettings settings, TimeProvider time, ILogger<SaveStore> log)
    {
        _settings = settings;
        _json = new SaveJsonWriters(settings.Types);
        _time = time;
        _log = log;
        // Values that are stored during the start are written in the first tick.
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

    /// <summary>The reason why saving currently fails, or null. Every save tries again.</summary>
    public string? Trouble => _writer.Trouble;

    /// <summary>Whether a saved value couldn't be read and wasn't in the backup either.</summary>
    public bool HasLost => _hasLostValues || _reader.HasLost;

    public string FileName(string file) => $"{file}.{_settings.Extension}";

    /// <summary>Stores a value for the next save. A record or collection is written as it is at that time, not as it is now.</summary>
    public void Put(string file, string key, object? value, Type type) => _pending[(file, key)] = (value, type);

    /// <summary>Reads a value as the given type. Returns false if there is none or it can't be converted.</summary>
    public bool TryGet(string file, string key, Type type, out object? value)
    {
        value = null;
        if (_pending.TryGetValue((file, key), out var put)) TakeDown(file, key, put.Value, put.Type);
        return Entries(file).TryGet(key, out var json) && (SaveJson.TryRead(json, type, out value) || TryRescue(file, key, type, json.ToArray(), out value));
    }

    /// <summary>Deletes all save files. The values remain in memory, so nothing may be saved afterwards, or the files would return.</summary>
    public void Delete() => _writer.Delete([.. _settings.Files.Append(List).Select(FileName)]);

    /// <summary>Requests a save at the end of this tick, or as soon as <see cref="SaveSettings.RequestSpacing"/> allows.</summary>
    public void Request() => _requested = true;

    /// <summary>Ends a tick. Saves if this was requested or the interval has passed.</summary>
    /// <param name="unpausedSeconds">Game time of the tick, or 0 while the game is paused.</param>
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

    /// <summary>Saves now, and returns when everything is on the disk. Used when the game is minimised, closed or about to crash.</summary>
    public bool SaveAndWait()
    {
        TakeDownAll();
        return _writer.Write();
    }

    /// <summary>Returns when everything that has been collected for saving is on the disk.</summary>
    public bool Flush() => _writer.Write();

    private void LookForLost()
    {
        if (!Entries(List).TryGet(ListKey, out var json) || !SaveJson.TryRead(json, typeof(string[]), out var names)) return;
        string[] lost = [.. ((string[])names!).Where(file => Entries(file).Count == 0)];
        if (lost.Length == 0) return;
        _hasLostValues = true;
        _log.LogError("The save files {Files} are gone, and so are their backups", string.Join(", ", lost.Select(FileName)));
    }

    /// <summary>Replaces an unreadable value by the one in the backup, or by its readable parts, so that the next start has no problem with it.</summary>
    private bool TryRescue(string file, string key, Type type, byte[] json, out object? value)
    {
        value = null;
        var copy = _reader.Keep(FileName(file), "unread");
        var isInBackup = _reader.TryReadBackup(FileName(file), key, out var backup) && SaveJson.TryRead(backup, type, out value);
        var isFound = isInBackup || SaveMending.TryRead(json, type, out value);
        _hasLostValues |= !isInBackup;
        var instead = isInBackup ? "That of the backup is used."
            : isFound ? "What makes no sense in it is left out."
            : "It is left out.";
        _log.LogError("The value {Key} in {File} cannot be read. {Instead} The file as it was is kept as {Copy}", key, FileName(file), instead, copy);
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
        var (entries, isWhole) = _reader.Read(FileName(file));
        _files[file] = entries;
        if (!isWhole) _changed.Add(file);
        else if (entries.Count > 0) _writer.Know(FileName(file), entries);
        return entries;
    }
}
