using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>An ordered list on an entity: a component like any other.</summary>
public sealed class Buffer<T> : List<T>, ICloned<Buffer<T>>
{
    /// <summary>The elements in place, to change them without copying; valid until one is added or removed.</summary>
    public Span<T> Span => CollectionsMarshal.AsSpan(this);

    public Buffer<T> Clone() => [.. this];
}
