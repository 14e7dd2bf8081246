namespace Quenvell.Game;

/// <summary>What can be upgraded on a gravity field.</summary>
public enum GravityFieldsUpgradeTypeEnum
{
    None = 0,
    SpawnAmount = 1,
    RespawnTime = 2,
    TachyonSpawn = 3,
    Boost = 4,
}
