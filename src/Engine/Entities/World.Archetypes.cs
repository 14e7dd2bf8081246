/*
 * Finds the archetype for a set of component types, or makes it. With and Without ask the starting
 * archetype for a known neighbour first. Only on a miss does Find search the list, and the result
 * is handed back to the starting archetype as a link.
 */
namespace Corvamere.Engine;

public sealed partial class World
{
    private readonly List<Archetype> _archetypes = [];
    private readonly List<Query> _queries = [];
    private readonly Archetype _bare;

    private Archetype With<T>(Archetype from) => from.KnownWith(Component<T>.Index) ?? FindWith(from, new Column<T>(0));

    private Archetype With(Archetype from, Column column) => from.KnownWith(column.Type) ?? FindWith(from, column);

    private Archetype Without(Archetype from, int type) => from.KnownWithout(type) ?? FindWithout(from, type);

    /// <summary>
    /// A type that is already present leads back to the same archetype, so Move then leaves the
    /// entity in its row.
    /// </summary>
    private Archetype FindWith(Archetype from, Column column) =>
        from.LinkWith(column.Type, from.Has(column.Type) ? from : Find([.. from.Columns, column]));

    private Archetype FindWithout(Archetype from, int type) =>
        from.LinkWithout(type, from.Has(type) ? Find(from.Columns.ToArray().Where(column => column.Type != type).ToArray()) : from);

    private Archetype Find(Column[] columns)
    {
        foreach (var known in _archetypes)
        {
            if (known.Columns.Length == columns.Length && columns.All(column => known.Has(column.Type)))
                return known;
        }

        var made = new Archetype(columns);
        _archetypes.Add(made);
        // Queries that exist already learn of the archetype here; later ones go through the list
        // when they are made.
        foreach (var query in _queries) query.Offer(made);
        return made;
    }
}
