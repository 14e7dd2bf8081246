namespace Quenvell.Game;

/// <summary>Adds to the player's health, or takes from it.</summary>
public sealed class ChangePlayerHealthSignal
{
    public int HealthValue;
}

/// <summary>The player's health has changed; 1 is full.</summary>
public sealed class UpdateHealthPlayerViewsSignal
{
    public float Ratio;
}

/// <summary>Opens or closes the healing structure.</summary>
public sealed class ChangeHealingStructureAnimationTypeSignal
{
    public HealingStructureBakedAnimationFrameTypeEnum NewAnimationType;
}

/// <summary>Particles were collected that may hurt.</summary>
public readonly record struct ParticleDamageSignal(Dictionary<ResourceTypeEnum, int> ResourceDictionary);

/// <summary>The player came near a star that hurts, or left it.</summary>
public readonly record struct StarDamageSignal(StructureTypeEnum StarType, string StarGuid, GameEntityProximityDetectionActionTypeEnum ActionType);

/// <summary>The player was hurt.</summary>
public readonly record struct ReceivedDamageSignal(DamageSourceTypeEnum Source, float Damage);

/// <summary>Makes the player safe from harm, or not.</summary>
public sealed class IgnoreDamageSignal
{
    public bool IgnoreDamage;
}
