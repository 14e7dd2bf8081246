/*
 * Tells listeners whether a star or particles caused the damage.
 */
namespace Quenvell.Game;

public enum DamageSourceTypeEnum
{
    None = 0,
    Star = 1,
    Particle = 2,
}
