namespace Corvamere.Engine;

/// <summary>All instances of a mesh with the same material. They are drawn in one call.</summary>
public sealed class InstanceList
{
    private Instance[] _items = new Instance[16];
    private float[] _depths = [];

    internal InstanceList(Material material, Mesh mesh, int layer, bool isForemost) =>
        (Material, Mesh, Layer, IsForemost) = (material, mesh, layer, isForemost);

    public Material Material { get; }

    public Mesh Mesh { get; }

    public int Layer { get; }

    internal bool IsForemost { get; }

    public int Count { get; private set; }

    public ReadOnlySpan<Instance> Items => _items.AsSpan(0, Count);

    internal long UsedAt { get; set; }

    public void Add(in Instance instance)
    {
        if (Count == _items.Length) Array.Resize(ref _items, Count * 2);
        _items[Count++] = instance;
    }

    internal void Clear() => Count = 0;

    internal void SortFrom(Vector3 eye, Vector3 forward)
    {
        if (_depths.Length < _items.Length) _depths = new float[_items.Length];
        for (var i = 0; i < Count; i++)
        {
            var place = _items[i].A;
            _depths[i] = -Vector3.Dot(new Vector3(place.X, place.Y, place.Z) - eye, forward);
        }

        Array.Sort(_depths, _items, 0, Count);
    }
}
