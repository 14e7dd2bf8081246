using System.Collections.Immutable;

namespace Quenvell.Tests;

/// <summary>Save files in memory that record each of their states, even those in the middle of a write.</summary>
internal sealed class RecordedDisk(ImmutableDictionary<string, byte[]> files) : ISaveFiles
{
    private readonly Lock _lock = new();
    private readonly List<ImmutableDictionary<string, byte[]>> _states = [files];

    /// <summary>All states since the last call of <see cref="Forget"/>. A game that crashes leaves one of them.</summary>
    public IReadOnlyList<ImmutableDictionary<string, byte[]>> States
    {
        get
        {
            lock (_lock) return [.. _states];
        }
    }

    private ImmutableDictionary<string, byte[]> Now
    {
        get
        {
            lock (_lock) return _states[^1];
        }
    }

    /// <summary>Removes all states except the current one.</summary>
    public void Forget()
    {
        lock (_lock) _states.RemoveRange(0, _states.Count - 1);
    }

    public void GoBackTo(ImmutableDictionary<string, byte[]> state) => Change(_ => state);

    public bool Exists(string name) => Now.ContainsKey(name);

    public byte[] Read(string name) => Now[name];

    public void Write(string name, ReadOnlySpan<byte> content)
    {
        var half = content[..(content.Length / 2)].ToArray();
        var whole = content.ToArray();
        Change(files => files.SetItem(name, half));
        Change(files => files.SetItem(name, whole));
    }

    public void Move(string from, string to) => Change(files => files.Remove(from).SetItem(to, files[from]));

    public void Delete(string name) => Change(files => files.Remove(name));

    private void Change(Func<ImmutableDictionary<string, byte[]>, ImmutableDictionary<string, byte[]>> change)
    {
        lock (_lock) _states.Add(change(_states[^1]));
    }
}
