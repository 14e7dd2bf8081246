namespace Corvamere.Engine;

/// <summary>Objects for component types, found by the index of the type.</summary>
internal struct ByComponent<T>() where T : class
{
    private T?[] _items = [];

    public readonly ReadOnlySpan<T?> All => _items;

    public T? this[int index]
    {
        readonly get
        {
            var items = _items;
            return (uint)index < (uint)items.Length ? items[index] : null;
        }
        set
        {
            if (index >= _items.Length) Array.Resize(ref _items, index + 8);
            _items[index] = value;
        }
    }
}
