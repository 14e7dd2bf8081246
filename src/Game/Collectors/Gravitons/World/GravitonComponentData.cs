namespace Quenvell.Game.ECS;

/// <summary>A graviton of the layer that is shown.</summary>
public struct GravitonComponentData(GravitonData graviton)
{
    /// <summary>The size of its reach, for each unit of its radius.</summary>
    private const float Scale = 4;

    /// <summary>The live record.</summary>
    public readonly GravitonData Graviton = graviton;

    /// <summary>How many particles turned around it when it last looked.</summary>
    public int Held;

    /// <summary>How many of them belong to no field.</summary>
    public int HeldFree;

    /// <summary>In game seconds: when it last swallowed something.</summary>
    public double SwallowedAt = double.NegativeInfinity;

    /// <summary>It takes particles so near.</summary>
    public readonly float Reach => 2 * Graviton.Radius * Scale;

    /// <summary>It hands them over to a player so near.</summary>
    public readonly float UnloadDistance => Graviton.Radius * Scale;

    /// <summary>How many more it may hold.</summary>
    public readonly int Room => Graviton.StorageCapacity - Graviton.CountStored() - Held;
}
