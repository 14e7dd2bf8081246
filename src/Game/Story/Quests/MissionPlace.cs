namespace Quenvell.Game;

/// <summary>Where a mission is worked on.</summary>
/// <param name="Layer">Which may be another one than the player is in; none for what he can do anywhere now.</param>
/// <param name="Position">In that layer.</param>
/// <param name="Lack">What the player must get there first, since the mission takes it.</param>
/// <param name="Awaited">A price that only time brings together, while nothing else can be done for the mission.</param>
/// <param name="Busy">The machine whose work has to end first.</param>
/// <param name="Radius">Of the building there.</param>
public readonly record struct MissionPlace(
    LayerTypeEnum Layer, Vector3 Position, ResourceTypeEnum Lack = ResourceTypeEnum.None, IReadOnlyDictionary<ResourceTypeEnum, int>? Awaited = null,
    StructureTypeEnum Busy = StructureTypeEnum.None, float Radius = 0)
{
    /// <summary>Of the singularity, so that a sign stands over its far rim.</summary>
    public const float SingularityRadius = 15;

    /// <summary>How much he lacks, where that matters.</summary>
    public double Missing { get; init; }

    /// <summary>What he pays there at one go.</summary>
    public IReadOnlyDictionary<ResourceTypeEnum, double>? Price { get; init; }

    /// <summary>What will take the mission forward by itself, and when. Meanwhile the player can get what he lacks.</summary>
    public string? Wait { get; init; }

    /// <summary>Until that.</summary>
    public double SecondsToWait { get; init; }

    /// <summary>What he does there, if that is only the way to what the mission's name says.</summary>
    public string? FirstStep { get; init; }

    /// <summary>He has all that he needs there, be it in his load, so that a full storage can wait.</summary>
    public bool TakesAnyLoad { get; init; }

    /// <summary>What he waits for is about to happen, and worth seeing.</summary>
    public bool IsShow { get; init; }

    /// <summary>Nothing can be done there yet.</summary>
    public bool MustWait => Awaited is not null || Busy != StructureTypeEnum.None || (Wait is not null && Lack == ResourceTypeEnum.None && !IsShow);

    /// <summary>Where the player unloads, in each layer.</summary>
    public static MissionPlace Singularity(LayerTypeEnum layer) => new(layer, Vector3.Zero, Radius: SingularityRadius);
}

/// <summary>Finds the place for errands of one kind. Features add theirs with <see cref="MissionBindings.MissionPlace{TService}"/>.</summary>
public abstract class MissionPlaceRule(MissionTypeEnum kind)
{
    internal MissionTypeEnum Kind => kind;

    /// <summary>Null as long as nothing can be done.</summary>
    internal abstract MissionPlace? Find(Errand errand);
}

internal sealed class MissionPlaceRule<TService>(MissionTypeEnum kind, Func<Errand, TService, MissionPlace?> find) : MissionPlaceRule(kind)
{
    private TService _service = default!;

    public void Init(TService service) => _service = service;

    internal override MissionPlace? Find(Errand errand) => find(errand, _service);
}
