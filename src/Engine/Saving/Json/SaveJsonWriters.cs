using System.Collections.Concurrent;
using System.Text.Json.Serialization.Metadata;

namespace Corvamere.Engine;

/// <summary>Writes all values of one moment as JSON. The game waits for this, so values that were large before are written in parallel first.</summary>
internal sealed class SaveJsonWriters(IJsonTypeInfoResolver types)
{
    /// <summary>Size in bytes from which a value takes long to write.</summary>
    private const int Large = 100_000;

    private readonly SaveJsonWriter _usual = new(types);
    private readonly Dictionary<(string File, string Key), SaveJsonWriter> _large = [];
    private readonly ConcurrentDictionary<(string File, string Key), bool> _written = new();

    /// <summary>Starts a new moment by writing the large values among these.</summary>
    public void Begin(IReadOnlyDictionary<(string File, string Key), (object? Value, Type Type)> values)
    {
        _written.Clear();
        if (_large.Count < 2) return;
        // For anything but an array, each thread would allocate a large buffer.
        Parallel.ForEach(_large.ToArray(), large =>
        {
            if (!values.TryGetValue(large.Key, out var found)) return;
            try
            {
                large.Value.Write(found.Value, found.Type);
                _written[large.Key] = true;
            }
            catch (Exception)
            {
                // The value is written again later, and the error is logged then.
            }
        });
    }

    /// <summary>Returns the value as JSON, which is only valid until the next call.</summary>
    public ReadOnlySpan<byte> Write((string File, string Key) place, object? value, Type type)
    {
        if (_written.TryRemove(place, out _)) return _large[place].Written;
        var json = _usual.Write(value, type);
        if (json.Length >= Large) _large.TryAdd(place, new SaveJsonWriter(types));
        return json;
    }
}
