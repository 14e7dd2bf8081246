namespace Corvamere.Engine;

/// <summary>What entities of a kind are made of, with the parts that hang on them, each at its place within the whole.</summary>
public sealed class EntityTemplate
{
    private readonly List<Column> _values = [];
    private readonly List<(EntityTemplate Part, Transform Local)> _parts = [];

    internal IReadOnlyList<(EntityTemplate Part, Transform Local)> Parts => _parts;

    internal List<Column> Values => _values;

    public EntityTemplate With<T>(in T component)
    {
        var value = new Column<T>(1);
        value.Append(component);
        _values.RemoveAll(known => known.Type == value.Type);
        _values.Add(value);
        return this;
    }

    /// <summary>Gives it a mark.</summary>
    public EntityTemplate With<T>() where T : struct => With<T>(default);

    public EntityTemplate WithPart(EntityTemplate part, in Transform local)
    {
        _parts.Add((part, local));
        return this;
    }
}
