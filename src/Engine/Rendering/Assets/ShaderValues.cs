/*
 * Keeps named values as float arrays, in the order in which the names were first set. The Set
 * overloads turn their argument into floats and go through Slot, which finds, adds or replaces the
 * entry. _places holds each name's index in _all; entries are never removed, so an index stays
 * valid.
 */
using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>Values that shaders read by name, either of one material or the global ones of a <see cref="Stage"/>.</summary>
public sealed class ShaderValues
{
    private readonly List<ShaderValue> _all = [];
    private readonly Dictionary<string, int> _places = [];

    /// <summary>
    /// Looks straight into the list's memory, so don't hold it across a Set that may add a name.
    /// </summary>
    internal ReadOnlySpan<ShaderValue> All => CollectionsMarshal.AsSpan(_all);

    public void Set(string name, float value) => Set(name, ShaderValueKind.Float, [value]);

    /// <summary>
    /// Keeps the integer's bits rather than its numeric value, so Data must be read back as bits,
    /// too.
    /// </summary>
    public void Set(string name, int value) => Set(name, ShaderValueKind.Int, [BitConverter.Int32BitsToSingle(value)]);

    public void Set(string name, Vector2 value) => Set(name, ShaderValueKind.Vector2, [value.X, value.Y]);

    public void Set(string name, Vector3 value) => Set(name, ShaderValueKind.Vector3, [value.X, value.Y, value.Z]);

    public void Set(string name, Vector4 value) => Set(name, ShaderValueKind.Vector4, [value.X, value.Y, value.Z, value.W]);

    public void Set(string name, ReadOnlySpan<Vector4> values) => Set(name, ShaderValueKind.Vector4, MemoryMarshal.Cast<Vector4, float>(values));

    public void Set(string name, Texture texture) => Slot(name, ShaderValueKind.Texture, 0).Texture = texture;

    /// <summary>Returns the first four numbers of a value. Missing numbers are 0.</summary>
    public Vector4 Get(string name)
    {
        if (!_places.TryGetValue(name, out var place)) return Vector4.Zero;
        Span<float> numbers = stackalloc float[4];
        var data = _all[place].Data.AsSpan();
        data[..Math.Min(4, data.Length)].CopyTo(numbers);
        return new Vector4(numbers);
    }

    /// <summary>
    /// Slot returns an array of exactly this length, so the copy fits.
    /// </summary>
    internal void Set(string name, ShaderValueKind kind, ReadOnlySpan<float> numbers) => numbers.CopyTo(Slot(name, kind, numbers.Length).Data);

    /// <summary>
    /// Numbers are copied but textures are shared. Names that only the other side has stay as they
    /// are.
    /// </summary>
    public void CopyTo(ShaderValues other)
    {
        foreach (var value in _all)
        {
            if (value.Texture is not null) other.Set(value.Name, value.Texture);
            else other.Set(value.Name, value.Kind, value.Data);
        }
    }

    private ShaderValue Slot(string name, ShaderValueKind kind, int length)
    {
        if (!_places.TryGetValue(name, out var place))
        {
            _places[name] = place = _all.Count;
            _all.Add(new ShaderValue(name, kind, length));
        }
        else if (_all[place].Kind != kind || _all[place].Data.Length != length)
        {
            // Kind and length of a ShaderValue are fixed, so a new one takes over the index.
            // Anyone holding the old object no longer sees changes.
            _all[place] = new ShaderValue(name, kind, length);
        }

        return _all[place];
    }
}
