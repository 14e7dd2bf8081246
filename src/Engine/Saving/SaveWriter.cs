namespace Corvamere.Engine;

/// <summary>
/// Writes what was taken down, on another thread or at once. Contents that wait while a step is being written go out together
/// with the next; those of a step that failed go on waiting.
/// </summary>
internal sealed class SaveWriter(SaveSwap swap, SaveCoding coding, ILogger log)
{
    private readonly Lock _writing = new();
    private readonly Lock _handing = new();
    private Dictionary<string, KeyValuePair<string, byte[]>[]> _waiting = [];
    private bool _queued;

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
                swap.Replace([.. step.Select(file => KeyValuePair.Create(file.Key, coding.Encode(SaveJson.WriteFile(file.Value))))]);
                return true;
            }
            catch (Exception error)
            {
                log.LogError(error, "Saving failed and will be tried again: {Files}", string.Join(", ", step.Keys));
                lock (_handing)
                {
                    foreach (var (name, entries) in step) _waiting.TryAdd(name, entries);
                }

                return false;
            }
        }
    }
}
