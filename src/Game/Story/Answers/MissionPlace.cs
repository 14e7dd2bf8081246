namespace Quenvell.Game;

/// <summary>The place where a mission is worked on.</summary>
/// <param name="Layer">May be another layer than the player's. None for something that can be done anywhere now.</param>
/// <param name="Lack">The resource that the player must get there first, since the mission takes it.</param>
/// <param name="Radius">Of the building there, or 0.</param>
public readonly record struct MissionPlace(
    LayerTypeEnum Layer, Vector3 Position, ResourceTypeEnum Lack = ResourceTypeEnum.None, float Radius = 0)
{
    /// <summary>Chosen so that a sign for the singularity stands over its far rim.</summary>
    public const float SingularityRadius = 15;

    /// <summary>The missing amount of <see cref="Lack"/>, where the amount matters.</summary>
    public double Missing { get; init; }

    /// <summary>When <see cref="Lack"/> comes by itself, such as "in about 7m", if the player needn't get it.</summary>
    public string? Arrival { get; init; }

    /// <summary>What <see cref="Lack"/> is for, such as "the next star". Null if the title of the errand says it.</summary>
    public string? Use { get; init; }

    /// <summary>What the player pays there in a single payment.</summary>
    public IReadOnlyDictionary<ResourceTypeEnum, double>? Price { get; init; }

    /// <summary>The building site to which the player is led, if there is one. It takes resources as soon as the player rests there.</summary>
    public StructureData? Site { get; init; }

    /// <summary>What goes on there without the player, if anything.</summary>
    public MissionWait? Wait { get; init; }

    /// <summary>Whether nothing can be done there before the end of <see cref="Wait"/>.</summary>
    public bool MustWait { get; init; }

    /// <summary>Whether the place stays the player's goal during the wait, since they look forward to the result.</summary>
    public bool IsAwaited { get; init; }

    /// <summary>Whether the player can do something there for the first time. Most other missions come later.</summary>
    public bool IsGreatNews { get; init; }

    /// <summary>What the player does there, if this is only a step towards what the mission's title says. Otherwise null.</summary>
    public string? FirstStep { get; init; }

    /// <summary>Whether the player gathers there, and then at the next such place, until their storage is full.</summary>
    public bool IsGathered { get; init; }

    /// <summary>Where the pilot stops instead, if they would hide the place by flying to it.</summary>
    public Vector3? Rest { get; init; }

    /// <summary>Whether the player has all that is needed there, even if only in the storage. Then a full storage needn't be unloaded first.</summary>
    public bool TakesAnyLoad { get; init; }

    /// <summary>Whether the player can do it wherever they are: fill an epoch, for which they have everything.</summary>
    public bool IsAnywhere => Layer == LayerTypeEnum.None;

    /// <summary>Whether the player only has to unload there.</summary>
    public bool IsSingularity => Position == Vector3.Zero && Radius == SingularityRadius;

    /// <summary>The place in this layer where the player unloads.</summary>
    public static MissionPlace Singularity(LayerTypeEnum layer) => new(layer, Vector3.Zero, Radius: SingularityRadius);

    /// <summary>Text such as "hydrogen for the next star", or only the missing resource if its use is clear.</summary>
    public string TellLack()
    {
        var lack = ResourceTexts.NameOf(Lack, 2);
        return Use is null ? lack : $"{lack} for {Use}";
    }

    /// <summary>Space as a whole, where other signs show the way.</summary>
    public static MissionPlace Space { get; } = new(LayerTypeEnum.Space, default);

    /// <summary>Returns this place with the note that nothing can be done there until the wait is over.</summary>
    public MissionPlace After(MissionWait wait) => this with { Wait = wait, MustWait = true };
}
