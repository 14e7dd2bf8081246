namespace Quenvell.Data;

/// <summary>What floats in the quantum layers now and then, where, and how often.</summary>
public sealed class BonusEquipmentItemSpawnerSO
{
    public List<BonusEquipmentPoolItem> EquipmentPool { get; set; } = [];

    /// <summary>Seconds.</summary>
    public float MinSpawnInterval { get; set; }

    /// <summary>Seconds.</summary>
    public float MaxSpawnInterval { get; set; }

    public List<Vector3> SpawnPoints { get; set; } = [];
}

/// <summary>A piece of equipment for so many seconds; 0 is for good.</summary>
public readonly record struct BonusEquipmentPoolItem(EquipmentTypeEnum EquipmentType, double GrantDuration);
