namespace Quenvell.Game;

/// <summary>Adds to the player's health. Negative values are damage.</summary>
public sealed class ChangePlayerHealthSignal
{
    public int HealthValue;
}

/// <summary>Tells the player's current share of health, from 0 to 1.</summary>
public sealed class UpdateHealthPlayerViewsSignal
{
    public float Ratio;
}

/// <summary>Opens or closes the med pod.</summary>
public sealed class ChangeHealingStructureAnimationTypeSignal
{
    public HealingStructureBakedAnimationFrameTypeEnum NewAnimationType;
}

/// <summary>Tells which particles were collected, since some of them cause damage.</summary>
public readonly record struct ParticleDamageSignal(Dictionary<ResourceTypeEnum, int> ResourceDictionary);

/// <summary>Sent when the player comes near a hot star or leaves it.</summary>
public readonly record struct StarDamageSignal(StructureTypeEnum StarType, string StarGuid, GameEntityProximityDetectionActionTypeEnum ActionType);

/// <summary>Sent after the player has lost health.</summary>
public readonly record struct ReceivedDamageSignal(DamageSourceTypeEnum Source, float Damage);
