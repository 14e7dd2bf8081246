namespace Corvamere.Engine;

/// <summary>A small number for each component type, used as an index. All worlds share these numbers.</summary>
internal static class Component<T>
{
    public static readonly int Index = ComponentCount.Next();
}

internal static class ComponentCount
{
    private static int _count;

    public static int Next() => Interlocked.Increment(ref _count) - 1;
}
