namespace Quenvell.Game;

/// <summary>How particles appear in the world.</summary>
public enum ParticleBehaviourTypeEnum
{
    FreeFlying = 0,
    GravityField = 1,
    MagneticField = 3,
    Remnant = 2,
    FieldBonusSpawn = 4,
    BuildResource = 5,
}
