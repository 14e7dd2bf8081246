namespace Quenvell.Game;

/// <summary>Something that takes its time and is worth coming back for. The player hears of it before, and again when it is there.</summary>
/// <param name="Kind">What sort of thing.</param>
/// <param name="Name">What he will find.</param>
/// <param name="Gain">What he has of it.</param>
/// <param name="SecondsLeft">Until then. Infinite for what doesn't come by itself.</param>
public sealed record Promise(PromiseKindEnum Kind, string Name, string Gain, double SecondsLeft = 0)
{
    /// <summary>It is this planet, or will be on it.</summary>
    public PlanetData? Planet { get; init; }

    /// <summary>Who will live there.</summary>
    public CivilizationTypeEnum People { get; init; }

    /// <summary>How far their town has come, from 0 to 1.</summary>
    public float Growth { get; init; }

    public StarData? Star { get; init; }

    /// <summary>What comes of it, or most of it.</summary>
    public ResourceTypeEnum Resource { get; init; }

    /// <summary>How much of that, where it is counted.</summary>
    public int Amount { get; init; }

    /// <summary>What the player gets with it, as "9k Quarks".</summary>
    public string Pay { get; init; } = "";

    /// <summary>The building where the player goes on with it.</summary>
    public StructureTypeEnum Building { get; init; }

    /// <summary>The player flies there.</summary>
    public bool IsInSpace => Planet is not null || Star is not null;

    /// <summary>A town wishes for something.</summary>
    public bool IsFromTown => Kind is PromiseKindEnum.Town or PromiseKindEnum.Wish;

    /// <summary>The player finds it in the world, not in a window.</summary>
    public bool LeadsOut => IsInSpace || Kind == PromiseKindEnum.Building;

    /// <summary>It opens wherever the player is, and he comes back from it to what he was at.</summary>
    public bool IsLookedAt => Kind is PromiseKindEnum.Expedition or PromiseKindEnum.Capsule;
}
