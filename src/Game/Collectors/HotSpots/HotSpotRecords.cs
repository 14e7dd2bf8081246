using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

/// <summary>A hot spot and the field around it.</summary>
public sealed class HotSpotData
{
    /// <summary>Several times what the largest field holds after all upgrades.</summary>
    private const int MostParticles = 1000;

    /// <summary>Names the field, its particles and its timers too.</summary>
    public string OwnerUID = "";

    public HotSpotFieldTypeEnum FieldType;

    public Vector2Int TilePosition;

    /// <summary>On the ground: x and z.</summary>
    public Vector2 WorldPosition;

    /// <summary>Its middle on the ground of the world.</summary>
    internal Vector3 Place => new(WorldPosition.X, 0, WorldPosition.Y);

    /// <summary>
    /// What the field looks like, so that players know it again. The forms repeat with each whole number, and along this way neighbours differ,
    /// above all those around home.
    /// </summary>
    internal float Form => WorldPosition.X * 0.007f + WorldPosition.Y * 0.002f;

    [Range(0, 100)]
    public float Radius;

    [Range(0, MostParticles)]
    public int ParticlesCapacity;

    [Range(0, MostParticles)]
    public int ParticlesRemainToCollect;

    public bool IsTachyonSpawned;

    /// <summary>As it is saved. Read it as <see cref="FieldState"/>.</summary>
    public int State;

    internal HotSpotFieldStateEnum FieldState
    {
        get => (HotSpotFieldStateEnum)State;
        set => State = (int)value;
    }

    /// <summary>A gluon field that waits to be fed.</summary>
    internal bool IsHungry => FieldType == HotSpotFieldTypeEnum.Magnetic && FieldState == HotSpotFieldStateEnum.DeliveryResources;

    /// <summary>In seconds.</summary>
    public float RespawnTime;

    public int SpawnAmountLevel;

    public int RespawnTimeLevel;

    public int TachyonSpawnLevel;

    public int BoostValueLevel;

    /// <summary>1 while a booster works.</summary>
    public int AppliedBoosterIndex;
}
