namespace Quenvell.Data;

/// <summary>Which equipment appears in the quantum layers, where, and how often.</summary>
public sealed class BonusEquipmentItemSpawnerSO
{
    public List<BonusEquipmentPoolItem> EquipmentPool { get; set; } = [];

    /// <summary>Seconds.</summary>
    public float MinSpawnInterval { get; set; }

    /// <summary>Seconds.</summary>
    public float MaxSpawnInterval { get; set; }

    public List<Vector3> SpawnPoints { get; set; } = [];
}

/// <summary>A piece of equipment and the seconds for which the player gets it, or 0 for ever.</summary>
public readonly record struct BonusEquipmentPoolItem(EquipmentTypeEnum EquipmentType, double GrantDuration);
