namespace Quenvell.Data;

/// <summary>What causes damage to the player, and how much.</summary>
public sealed class DamageConfigurationSO
{
    public Dictionary<StructureTypeEnum, StarDamageData> StarDamageData { get; set; } = [];

    public Dictionary<ResourceTypeEnum, ParticleDamageData> ParticleDamageData { get; set; } = [];

    /// <summary>Factor on the damage of stars per second.</summary>
    public float ConstantDamageInterval { get; set; } = 1;
}

public readonly record struct StarDamageData(int DamagePerSecond);

public readonly record struct ParticleDamageData(int Damage);
