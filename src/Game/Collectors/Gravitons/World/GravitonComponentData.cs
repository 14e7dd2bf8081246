namespace Quenvell.Game.ECS;

/// <summary>A graviton in the current layer.</summary>
public struct GravitonComponentData(GravitonData graviton)
{
    /// <summary>World units per unit of the graviton's radius.</summary>
    private const float Scale = 4;

    public readonly GravitonData Graviton = graviton;

    /// <summary>Number of particles around the graviton at the last count.</summary>
    public int Held;

    /// <summary>How many of the <see cref="Held"/> particles belong to no field.</summary>
    public int HeldFree;

    /// <summary>Game time in seconds at which the graviton last took in particles.</summary>
    public double SwallowedAt = double.NegativeInfinity;

    /// <summary>Distance in world units within which the graviton takes particles.</summary>
    public readonly float Reach => 2 * Graviton.Radius * Scale;

    /// <summary>Distance in world units within which the player receives the storage.</summary>
    public readonly float UnloadDistance => Graviton.Radius * Scale;

    /// <summary>How many more particles the graviton may hold.</summary>
    public readonly int Room => Graviton.StorageCapacity - Graviton.CountStored() - Held;
}
