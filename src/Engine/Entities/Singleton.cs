using System.Runtime.CompilerServices;

namespace Corvamere.Engine;

/// <summary>The one entity with this component, if there is any.</summary>
public readonly ref struct Singleton<T>
{
    private readonly ref T _value;

    internal Singleton(ref T value, Entity entity)
    {
        _value = ref value;
        Entity = entity;
    }

    public Entity Entity { get; }

    public bool Exists => !Unsafe.IsNullRef(ref _value);

    /// <summary>A reference to the component, for reading and writing.</summary>
    public ref T Value
    {
        get
        {
            if (!Exists) throw new InvalidOperationException($"No entity has a {typeof(T).Name}.");
            return ref _value;
        }
    }
}
