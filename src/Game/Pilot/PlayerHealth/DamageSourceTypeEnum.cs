namespace Quenvell.Game;

/// <summary>What hurts the player.</summary>
public enum DamageSourceTypeEnum
{
    None = 0,
    Star = 1,
    Particle = 2,
}
