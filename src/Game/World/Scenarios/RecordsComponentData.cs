namespace Quenvell.Game.ECS;

/// <summary>The current view and copies of the managers' records for the world's systems. Written by steps of scenarios, and never saved.</summary>
public sealed class RecordsComponentData
{
    private readonly Dictionary<Type, object> _lists = [];

    public GameECSViewTypeEnum CurrentGameECSViewType { get; internal set; }

    public LayerTypeEnum CurrentLayerType { get; internal set; }

    public LayerTypeEnum PreviousLayerType { get; internal set; }

    /// <summary>Width and height of a tile in world units.</summary>
    public Vector2Int GridSize { get; internal set; }

    /// <summary>Returns the records of a type as they were when a manager last passed them on.</summary>
    public IReadOnlyList<T> Get<T>() => _lists.TryGetValue(typeof(T), out var list) ? (IReadOnlyList<T>)list : [];

    public void Replace<T>(IEnumerable<T> records) => _lists[typeof(T)] = records.ToArray();
}
