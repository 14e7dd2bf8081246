/*
 * Loads a value when Get finds none for its key, and passes it to free on Remove, Sweep or
 * Dispose. Get stamps the entry with a frame count that only Sweep advances, so age is counted in
 * calls of Sweep.
 */
namespace Corvamere.Engine;

/// <summary>Resources on the graphics card, by the objects that they show. Resources that aren't used for 15 seconds are freed.</summary>
internal sealed class GpuCache<TKey, TValue>(Action<TValue> free) : IDisposable
    where TKey : class
{
    private const int FramesToKeep = 900;

    private readonly Dictionary<TKey, (TValue Value, long UsedAt)> _items = [];
    private readonly List<TKey> _old = [];
    private long _frame;

    public TValue Get(TKey key, Func<TKey, TValue> load)
    {
        var value = _items.TryGetValue(key, out var item) ? item.Value : load(key);
        _items[key] = (value, _frame);
        return value;
    }

    public void Remove(TKey key)
    {
        if (_items.Remove(key, out var item)) free(item.Value);
    }

    public void Sweep()
    {
        // A value last used at frame 0 survives the check at 900, as its age must exceed 900, and
        // is freed at 960.
        if (++_frame % 60 != 0) return;
        foreach (var (key, (_, usedAt)) in _items)
        {
            if (_frame - usedAt > FramesToKeep) _old.Add(key);
        }

        foreach (var key in _old) Remove(key);
        _old.Clear();
    }

    public void Dispose()
    {
        foreach (var (value, _) in _items.Values) free(value);
        _items.Clear();
    }
}
