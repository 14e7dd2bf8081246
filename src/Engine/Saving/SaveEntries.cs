using System.Diagnostics.CodeAnalysis;

namespace Corvamere.Engine;

/// <summary>
/// What one file holds: its keys in order, each with the JSON of its value. A large part of a game is saved every few seconds, so the
/// memory of old values serves for new ones.
/// </summary>
internal sealed class SaveEntries
{
    private readonly List<Entry> _entries = [];

    public int Count => _entries.Count;

    public string KeyAt(int index) => _entries[index].Key;

    public ReadOnlySpan<byte> JsonAt(int index) => _entries[index].Json;

    /// <summary>The value is good until the next change.</summary>
    public bool TryGet(string key, out ReadOnlySpan<byte> json)
    {
        var found = Find(key, out var entry);
        json = found ? entry!.Json : default;
        return found;
    }

    /// <summary>Returns whether the value is another one than before.</summary>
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
