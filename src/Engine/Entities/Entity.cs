namespace Corvamere.Engine;

/// <summary>
/// Identifies an entity in a <see cref="World"/>. <paramref name="Born"/> counts all entities that the world has ever created. A reference to a destroyed
/// entity therefore never finds a newer one with the same id, and the number tells which of two entities is older.
/// </summary>
public readonly record struct Entity(int Id, uint Born)
{
    /// <summary>An entity that exists in no world.</summary>
    public static Entity None => default;

    public override string ToString() => $"entity {Id}.{Born}";
}
