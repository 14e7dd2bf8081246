namespace Quenvell.Game.ECS;

/// <summary>A graviton in the current layer.</summary>
public struct GravitonComponentData(GravitonData graviton)
{
    /// <summary>World units per unit of the graviton's radius.</summary>
    private const float Scale = 4;

    public readonly GravitonData Graviton = graviton;

    private (int All, int OfOtherFields) _places;
    private int _ofOwnField;
    private int _ofOtherFields;
    private int _free;

    /// <summary>Game time in seconds at which the graviton last took in particles.</summary>
    public double SwallowedAt = double.NegativeInfinity;

    /// <summary>Distance in world units within which the graviton takes particles.</summary>
    public readonly float Reach => 2 * Graviton.Radius * Scale;

    /// <summary>Distance in world units within which the player receives the storage.</summary>
    public readonly float UnloadDistance => Graviton.Radius * Scale;

    /// <summary>Begins a new count of the held particles.</summary>
    /// <param name="most">How many the graviton may hold.</param>
    /// <param name="reserved">How many of these places are only for its own field.</param>
    public void BeginCount(int most, int reserved) => (_places, _ofOwnField, _ofOtherFields, _free) = ((most, most - reserved), 0, 0, 0);

    public void Count(HeldParticleKindEnum kind, int change = 1)
    {
        if (kind == HeldParticleKindEnum.OfOwnField) _ofOwnField += change;
        else if (kind == HeldParticleKindEnum.OfOtherField) _ofOtherFields += change;
        else _free += change;
    }

    /// <summary>Returns how many more particles of this kind may be held. Negative if there are too many. Free particles give way to those of fields.</summary>
    public readonly int RoomFor(HeldParticleKindEnum kind) => kind switch
    {
        HeldParticleKindEnum.OfOwnField => _places.All - _ofOwnField - _ofOtherFields,
        HeldParticleKindEnum.OfOtherField => _places.OfOtherFields - _ofOtherFields,
        _ => _places.All - _ofOwnField - _ofOtherFields - _free,
    };
}
