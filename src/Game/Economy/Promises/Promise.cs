namespace Quenvell.Game;

/// <summary>
/// Something that takes its time and is worth coming back for. The player is told beforehand, and again when it is ready.
/// </summary>
/// <param name="Name">What the player will find.</param>
/// <param name="Gain">What the player gets from it.</param>
/// <param name="SecondsLeft">0 if the promise is kept already. Infinite if it never comes true by itself.</param>
public sealed record Promise(PromiseKindEnum Kind, string Name, string Gain, double SecondsLeft = 0)
{
    /// <summary>Unix time in seconds when the player began it. 0 if it comes without their doing.</summary>
    public double Begun { get; init; }

    /// <summary>The promised planet, the planet where the promise comes true, where a product is wanted, or where a letter was written.</summary>
    public PlanetData? Planet { get; init; }

    /// <summary>The people that will live on the planet.</summary>
    public CivilizationTypeEnum People { get; init; }

    /// <summary>How far the people's town has come, from 0 to 1.</summary>
    public float Growth { get; init; }

    /// <summary>Whether a people would settle on the planet now.</summary>
    public bool IsHome { get; init; }

    public StarData? Star { get; init; }

    /// <summary>The resource that the player gets, or the main one of several.</summary>
    public ResourceTypeEnum Resource { get; init; }

    /// <summary>The amount of the resource, if it matters.</summary>
    public int Amount { get; init; }

    /// <summary>What the player is paid, such as "9k quarks".</summary>
    public string Pay { get; init; } = "";

    /// <summary>The resource in which the player is paid, or the first of several.</summary>
    public ResourceTypeEnum Reward { get; init; }

    /// <summary>Number of similar promises for which this one stands in a list.</summary>
    public int Others { get; init; }

    /// <summary>An open question in the story of a town, which is answered when the promise comes true. Empty if there is none.</summary>
    public string Question { get; init; } = "";

    /// <summary>The building where the player can use what was promised.</summary>
    public StructureTypeEnum Building { get; init; }

    /// <summary>The field where the player can build something for what was promised.</summary>
    public MissionPlace? Field { get; init; }

    /// <summary>Whether the player flies to a planet or a star.</summary>
    public bool IsInSpace => (Planet is not null || Star is not null) && !IsLookedAt;

    /// <summary>Whether this is a new planet where nobody would settle yet, so that the player can only look at it.</summary>
    public bool IsMereSight => Kind == PromiseKindEnum.Planet && !IsHome;

    /// <summary>Whether a town wishes for something.</summary>
    public bool IsFromTown => Kind is PromiseKindEnum.Town or PromiseKindEnum.Wish;

    /// <summary>Whether the player finds what was promised in the world, not in a window.</summary>
    public bool LeadsOut => IsInSpace || Kind is PromiseKindEnum.Building or PromiseKindEnum.Universe;

    /// <summary>Whether the time depends on what the player earns and spends until then.</summary>
    public bool IsEstimate => Kind is PromiseKindEnum.Building or PromiseKindEnum.Universe or PromiseKindEnum.Upgrade;

    /// <summary>Whether the promise opens wherever the player is, so that they return afterwards to what they were doing.</summary>
    public bool IsLookedAt => Kind is PromiseKindEnum.Expedition or PromiseKindEnum.Crew or PromiseKindEnum.Letter or PromiseKindEnum.Capsule;
}
