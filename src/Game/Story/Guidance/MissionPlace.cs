namespace Quenvell.Game;

/// <summary>Where a mission is worked on.</summary>
/// <param name="Layer">Which may be another one than the player is in; none for what he can do anywhere now.</param>
/// <param name="Position">In that layer.</param>
/// <param name="Lack">What the player must get there first, since the mission takes it.</param>
/// <param name="Radius">Of the building there.</param>
public readonly record struct MissionPlace(
    LayerTypeEnum Layer, Vector3 Position, ResourceTypeEnum Lack = ResourceTypeEnum.None, float Radius = 0)
{
    /// <summary>Of the singularity, so that a sign stands over its far rim.</summary>
    public const float SingularityRadius = 15;

    /// <summary>How much he lacks, where that matters.</summary>
    public double Missing { get; init; }

    /// <summary>What he pays there at one go.</summary>
    public IReadOnlyDictionary<ResourceTypeEnum, double>? Price { get; init; }

    /// <summary>What comes by itself meanwhile.</summary>
    public MissionWait? Wait { get; init; }

    /// <summary>Nothing can be done there before that.</summary>
    public bool MustWait { get; init; }

    /// <summary>He looks forward to it so much that it stays his goal, whatever he does meanwhile.</summary>
    public bool IsAwaited { get; init; }

    /// <summary>Nothing like it was ever open to him, so all that he can do elsewhere comes later.</summary>
    public bool IsGreatNews { get; init; }

    /// <summary>What he does there, if that is only the way to what the mission's name says.</summary>
    public string? FirstStep { get; init; }

    /// <summary>Where he stops, if he would hide it from himself there.</summary>
    public Vector3? Rest { get; init; }

    /// <summary>He has all that he needs there, be it in his load, so that a full storage can wait.</summary>
    public bool TakesAnyLoad { get; init; }

    /// <summary>He has only to unload there.</summary>
    public bool IsSingularity => Position == Vector3.Zero && Radius == SingularityRadius;

    /// <summary>Where the player unloads, in each layer.</summary>
    public static MissionPlace Singularity(LayerTypeEnum layer) => new(layer, Vector3.Zero, Radius: SingularityRadius);

    /// <summary>This place, while nothing can be done there until the wait is over.</summary>
    public MissionPlace After(MissionWait wait) => this with { Wait = wait, MustWait = true };
}
