namespace Quenvell.Game.ECS;

/// <summary>
/// What the world knows of the managers' data: the view that is shown, and lists of records by their type.
/// Steps write it, systems read it; it is never saved.
/// </summary>
public sealed class RecordsComponentData
{
    private readonly Dictionary<Type, object> _lists = [];

    public GameECSViewTypeEnum CurrentGameECSViewType { get; internal set; }

    public LayerTypeEnum CurrentLayerType { get; internal set; }

    public LayerTypeEnum PreviousLayerType { get; internal set; }

    /// <summary>Width and height of a tile in world units.</summary>
    public Vector2Int GridSize { get; internal set; }

    /// <summary>The records of a kind, as they were when they were last handed over.</summary>
    public IReadOnlyList<T> Get<T>() => _lists.TryGetValue(typeof(T), out var list) ? (IReadOnlyList<T>)list : [];

    public void Replace<T>(IEnumerable<T> records) => _lists[typeof(T)] = records.ToArray();
}
