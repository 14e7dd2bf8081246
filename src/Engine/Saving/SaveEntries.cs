using System.Diagnostics.CodeAnalysis;

namespace Corvamere.Engine;

/// <summary>
/// The content of a file: its keys in order, each with the JSON of its value. Because much of the game is saved every few seconds, the memory of old values is
/// used again for new ones.
/// </summary>
internal sealed class SaveEntries
{
    private readonly List<Entry> _entries = [];

    public int Count => _entries.Count;

    public string KeyAt(int index) => _entries[index].Key;

    public ReadOnlySpan<byte> JsonAt(int index) => _entries[index].Json;

    /// <summary>The returned value is only valid until the next change.</summary>
    public bool TryGet(string key, out ReadOnlySpan<byte> json)
    {
        var found = Find(key, out var entry);
        json = found ? entry!.Json : default;
        return found;
    }

    /// <summary>Returns whether the value has changed.</summary>
    public bool Put(string key, ReadOnlySpan<byte> json)
    {
        if (!Find(key, out var entry)) _entries.Add(entry = new Entry(key));
        else if (entry.Json.SequenceEqual(json)) return false;
        entry.Set(json);
        return true;
    }

    public void Remove(string key) => _entries.RemoveAll(entry => entry.Key == key);

    public void CopyFrom(SaveEntries other)
    {
        _entries.RemoveAll(entry => !other.Find(entry.Key, out _));
        for (var i = 0; i < other.Count; i++) Put(other.KeyAt(i), other.JsonAt(i));
    }

    private bool Find(string key, [NotNullWhen(true)] out Entry? found)
    {
        foreach (var entry in _entries)
        {
            found = entry;
            if (entry.Key == key) return true;
        }

        found = null;
        return false;
    }

    private sealed class Entry(string key)
    {
        private byte[] _memory = [];
        private int _length;

        public string Key => key;

        public ReadOnlySpan<byte> Json => _memory.AsSpan(0, _length);

        public void Set(ReadOnlySpan<byte> json)
        {
            if (json.Length > _memory.Length) _memory = new byte[json.Length + json.Length / 4];
            json.CopyTo(_memory);
            _length = json.Length;
        }
    }
}
