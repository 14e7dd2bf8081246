/*
 * Names the upgrades whose levels GravityFieldLevels looks up; None has no level.
 */
namespace Quenvell.Game;

public enum GravityFieldsUpgradeTypeEnum
{
    None = 0,
    SpawnAmount = 1,
    RespawnTime = 2,
    TachyonSpawn = 3,
    Boost = 4,
}
