namespace Corvamere.Engine;

/// <summary>The picture that is being made: draw sources put their instances into it.</summary>
public sealed class Frame
{
    private const int FramesToKeep = 600;

    private readonly List<InstanceList> _lists = [];
    private readonly Dictionary<(Material, Mesh, int), InstanceList> _byKey = [];
    private long _number;

    /// <summary>How much of the tick has passed, from 0 to 1. Mix the previous and the present pose by it.</summary>
    public float Part { get; private set; }

    /// <summary>Game seconds at this moment.</summary>
    public double Time { get; private set; }

    /// <summary>What the game's main camera sees.</summary>
    public CameraView View { get; private set; }

    /// <summary>What lies over the world, drawn last.</summary>
    public InterfacePicture Interface { get; } = new();

    /// <summary>Distances from the camera between which everything sinks into the dark. Nothing does unless a source asks for it.</summary>
    public Vector2 Haze { get; set; }

    /// <summary>In the order in which they are drawn.</summary>
    internal List<InstanceList> Lists => _lists;

    /// <summary>Where to put many instances of one kind.</summary>
    public InstanceList Instances(Material material, Mesh mesh, int layer = 0)
    {
        if (!_byKey.TryGetValue((material, mesh, layer), out var list)) list = Begin(material, mesh, layer);
        list.UsedAt = _number;
        return list;
    }

    public void Add(Material material, Mesh mesh, in Instance instance, int layer = 0) => Instances(material, mesh, layer).Add(instance);

    internal void Begin(float part, double time, in CameraView view)
    {
        (Part, Time, View) = (part, time, view);
        Haze = Vector2.Zero;
        _number++;
        for (var i = _lists.Count - 1; i >= 0; i--)
        {
            var list = _lists[i];
            list.Clear();
            if (_number - list.UsedAt < FramesToKeep) continue;
            _lists.RemoveAt(i);
            _byKey.Remove((list.Material, list.Mesh, list.Layer));
        }
    }

    private InstanceList Begin(Material material, Mesh mesh, int layer)
    {
        var list = _byKey[(material, mesh, layer)] = new InstanceList(material, mesh, layer);
        var place = _lists.FindIndex(other => Rank(other.Material).CompareTo(Rank(material)) > 0);
        _lists.Insert(place < 0 ? _lists.Count : place, list);
        return list;
    }

    private static (RenderPass Pass, int Order) Rank(Material material) => (material.Pass, material.Order);
}
