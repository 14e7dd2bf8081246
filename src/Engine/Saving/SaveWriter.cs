namespace Corvamere.Engine;

/// <summary>
/// Writes what was taken down, on another thread or at once. Contents that wait while a step is being written go out together
/// with the next; those of a step that failed go on waiting.
/// </summary>
internal sealed class SaveWriter(ISaveFiles files, SaveSwap swap, SaveCoding coding, ILogger log)
{
    private readonly Lock _writing = new();
    private readonly Lock _handing = new();
    private readonly Dictionary<string, KeyValuePair<string, byte[]>[]> _onDisk = [];
    private Dictionary<string, KeyValuePair<string, byte[]>[]> _waiting = [];
    private bool _queued;
    private volatile string? _trouble;

    /// <summary>Why nothing can be saved at present, or null.</summary>
    public string? Trouble => _trouble;

    /// <summary>Tells what a file holds already.</summary>
    public void Know(string name, KeyValuePair<string, byte[]>[] entries)
    {
        lock (_writing) _onDisk[name] = entries;
    }

    /// <summary>The file was taken away on purpose, and must not come back with the others.</summary>
    public void Forget(string name)
    {
        lock (_writing) _onDisk.Remove(name);
    }

    public void Add(IEnumerable<KeyValuePair<string, KeyValuePair<string, byte[]>[]>> changed)
    {
        lock (_handing)
        {
            foreach (var (name, entries) in changed) _waiting[name] = entries;
        }
    }

    public void WriteInBackground()
    {
        lock (_handing)
        {
            if (_waiting.Count == 0 || _queued) return;
            _queued = true;
        }

        ThreadPool.UnsafeQueueUserWorkItem(writer => writer.Write(), this, preferLocal: false);
    }

    /// <summary>Writes everything that waits and returns when it is on the disk; false when it could not be written.</summary>
    public bool Write()
    {
        lock (_writing)
        {
            Dictionary<string, KeyValuePair<string, byte[]>[]> step;
            lock (_handing) (step, _waiting, _queued) = (_waiting, [], false);
            if (step.Count == 0) return true;
            try
            {
                // Who takes the folder away takes all of it.
                if (_onDisk.Keys.Any(name => !files.Exists(name)))
                {
                    foreach (var (name, entries) in _onDisk) step.TryAdd(name, entries);
                }

                swap.Replace([.. step.Select(file => KeyValuePair.Create(file.Key, coding.Encode(SaveText.Write(file.Key, file.Value))))]);
                foreach (var (name, entries) in step) _onDisk[name] = entries;
                _trouble = null;
                return true;
            }
            catch (Exception error)
            {
                log.LogError(error, "Saving failed and will be tried again: {Files}", string.Join(", ", step.Keys));
                _trouble = IsFull(error) ? "there is no room left on the disk" : "its folder can't be written to";
                lock (_handing)
                {
                    foreach (var (name, entries) in step) _waiting.TryAdd(name, entries);
                }

                return false;
            }
        }
    }

    private static bool IsFull(Exception error) => error is IOException && error.HResult is 28 or unchecked((int)0x80070070) or unchecked((int)0x80070027);
}
