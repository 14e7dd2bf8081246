namespace Corvamere.Engine;

/// <summary>The components of a kind of entity.</summary>
public sealed class EntityTemplate
{
    private readonly List<Column> _values = [];

    internal List<Column> Values => _values;

    public EntityTemplate With<T>(in T component)
    {
        var value = new Column<T>(1);
        value.Append(component);
        _values.RemoveAll(known => known.Type == value.Type);
        _values.Add(value);
        return this;
    }

    /// <summary>Adds an empty component that serves as a mark.</summary>
    public EntityTemplate With<T>() where T : struct => With<T>(default);
}
