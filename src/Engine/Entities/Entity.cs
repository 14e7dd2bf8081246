namespace Corvamere.Engine;

/// <summary>
/// Names one thing in a <see cref="World"/>. <paramref name="Born"/> counts every entity the world ever made, so that
/// a reference to a destroyed one never finds its successor, and comparing it tells who was created first.
/// </summary>
public readonly record struct Entity(int Id, uint Born)
{
    /// <summary>No entity; it exists in no world.</summary>
    public static Entity None => default;

    public override string ToString() => $"entity {Id}.{Born}";
}
