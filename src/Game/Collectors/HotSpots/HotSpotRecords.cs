using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

/// <summary>A hot spot and the field around it.</summary>
public sealed class HotSpotData
{
    /// <summary>Limit for loaded values, several times what the largest field holds with all upgrades.</summary>
    private const int MostParticles = 1000;

    /// <summary>Also identifies the particles and the timers of the field.</summary>
    public string OwnerUID = "";

    public HotSpotFieldTypeEnum FieldType;

    public Vector2Int TilePosition;

    /// <summary>X and Z in the world.</summary>
    public Vector2 WorldPosition;

    /// <summary>Position of the middle on the ground.</summary>
    internal Vector3 Place => new(WorldPosition.X, 0, WorldPosition.Y);

    [Range(0, 100)]
    public float Radius;

    [Range(0, MostParticles)]
    public int ParticlesCapacity;

    [Range(0, MostParticles)]
    public int ParticlesRemainToCollect;

    public bool IsTachyonSpawned;

    /// <summary>The saved number of <see cref="FieldState"/>.</summary>
    public int State;

    internal HotSpotFieldStateEnum FieldState
    {
        get => (HotSpotFieldStateEnum)State;
        set => State = (int)value;
    }

    /// <summary>Whether this is a gluon field that waits for supplies.</summary>
    internal bool WaitsForSupplies => FieldType == HotSpotFieldTypeEnum.Magnetic && FieldState == HotSpotFieldStateEnum.DeliveryResources;

    /// <summary>Seconds until an empty field has new particles.</summary>
    public float RespawnTime;

    public int SpawnAmountLevel;

    public int RespawnTimeLevel;

    public int TachyonSpawnLevel;

    public int BoostValueLevel;

    /// <summary>1 while the field is boosted, otherwise 0.</summary>
    public int AppliedBoosterIndex;
}
