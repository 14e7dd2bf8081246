using System.Buffers;

namespace Corvamere.Engine;

/// <summary>
/// Writes collected values, in the background or at once. Values that are added during a save are written with the next one, and those of a failed save are
/// tried again.
/// </summary>
internal sealed class SaveWriter(ISaveFiles files, SaveSwap swap, SaveCoding coding, ILogger log)
{
    private readonly Lock _writing = new();
    private readonly Lock _handing = new();
    private readonly Dictionary<string, SaveEntries> _onDisk = [];
    private readonly Dictionary<string, Stack<SaveEntries>> _spare = [];
    private readonly Dictionary<string, ArrayBufferWriter<byte>> _texts = [];
    private Dictionary<string, SaveEntries> _waiting = [];
    private bool _queued;
    private volatile string? _trouble;

    /// <summary>The reason why saving currently fails, or null.</summary>
    public string? Trouble => _trouble;

    /// <summary>Remembers the content that a file already has on the disk.</summary>
    public void Know(string name, SaveEntries entries)
    {
        var known = new SaveEntries();
        known.CopyFrom(entries);
        lock (_writing) _onDisk[name] = known;
    }

    /// <summary>Deletes the files and drops everything that still waits to be written. Later saves don't restore them.</summary>
    public void Delete(IEnumerable<string> names)
    {
        lock (_writing)
        {
            lock (_handing) _waiting.Clear();
            _onDisk.Clear();
            swap.Delete(names);
        }
    }

    /// <summary>Everything that is added until the result is disposed belongs to one moment of the game, and is written in the same step.</summary>
    public Lock.Scope HandOver() => _handing.EnterScope();

    /// <summary>Sets the content that a file will have after the next save.</summary>
    public void Add(string name, SaveEntries entries)
    {
        lock (_handing)
        {
            if (!_waiting.TryGetValue(name, out var copy))
                _waiting[name] = copy = _spare.GetValueOrDefault(name)?.TryPop(out var spare) is true ? spare : new SaveEntries();
            copy.CopyFrom(entries);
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

    /// <summary>Writes everything that waits, and returns when it is on the disk. Returns false if writing has failed.</summary>
    public bool Write()
    {
        lock (_writing)
        {
            Dictionary<string, SaveEntries> step;
            lock (_handing) (step, _waiting, _queued) = (_waiting, [], false);
            if (step.Count == 0) return true;
            try
            {
                // If any file was deleted from outside, all files are written again.
                if (_onDisk.Keys.Any(name => !files.Exists(name)))
                {
                    foreach (var (name, entries) in _onDisk) step.TryAdd(name, entries);
                }

                swap.Replace([.. step.Select(file => KeyValuePair.Create(file.Key, coding.Encode(TextOf(file.Key, file.Value))))]);
                foreach (var (name, entries) in step) Note(name, entries);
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

    private ReadOnlyMemory<byte> TextOf(string name, SaveEntries entries)
    {
        if (!_texts.TryGetValue(name, out var text)) _texts[name] = text = new ArrayBufferWriter<byte>();
        text.ResetWrittenCount();
        SaveText.Write(text, name, entries);
        return text.WrittenMemory;
    }

    private void Note(string name, SaveEntries written)
    {
        if (_onDisk.TryGetValue(name, out var before) && before != written)
        {
            lock (_handing)
            {
                if (!_spare.TryGetValue(name, out var spare)) _spare[name] = spare = [];
                spare.Push(before);
            }
        }

        _onDisk[name] = written;
    }

    private static bool IsFull(Exception error) => error is IOException && error.HResult is 28 or unchecked((int)0x80070070) or unchecked((int)0x80070027);
}
