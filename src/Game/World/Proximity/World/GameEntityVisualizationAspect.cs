namespace Quenvell.Game.ECS;

/// <summary>What a kind of world object is made of, and its radius. A kind that nobody added has no template.</summary>
public readonly record struct GameEntityVisualization(EntityTemplate? Prefab, float Radius);

/// <summary>
/// The templates of world objects. Each feature adds its own when it is built, under a type that names the family, since
/// families such as stars and their remnants share an enum.
/// </summary>
public sealed class GameEntityVisualizationAspect
{
    private const uint RandomSeed = 100;

    private readonly Dictionary<(Type Family, Enum Kind), GameEntityVisualization> _visualizations = [];
    private readonly SeededRandom _random = new(RandomSeed);

    /// <summary>The first template of a kind stays.</summary>
    public void Add<TFamily>(Enum kind, EntityTemplate prefab, float radius) =>
        _visualizations.TryAdd((typeof(TFamily), kind), new GameEntityVisualization(prefab, radius));

    public GameEntityVisualization GetVisualization<TFamily>(Enum kind) => _visualizations.GetValueOrDefault((typeof(TFamily), kind));

    /// <summary>Another one each time, in the same order in every run.</summary>
    public uint GetRandomSeed() => _random.Next();
}
