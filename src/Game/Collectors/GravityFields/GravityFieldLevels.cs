/*
 * Maps each kind of upgrade to the place in the field's data that stores its level, so that
 * reading and raising a level share one switch.
 */
namespace Quenvell.Game;

internal static class GravityFieldLevels
{
    /// <summary>Returns a reference, so that the level can also be raised.</summary>
    public static ref int Level(this HotSpotData field, GravityFieldsUpgradeTypeEnum upgrade)
    {
        switch (upgrade)
        {
            // The levels must remain fields, since C# can't return a reference to an
            // auto-property.
            case GravityFieldsUpgradeTypeEnum.SpawnAmount: return ref field.SpawnAmountLevel;
            case GravityFieldsUpgradeTypeEnum.RespawnTime: return ref field.RespawnTimeLevel;
            case GravityFieldsUpgradeTypeEnum.TachyonSpawn: return ref field.TachyonSpawnLevel;
            case GravityFieldsUpgradeTypeEnum.Boost: return ref field.BoostValueLevel;
            // None ends up here too.
            default: throw new ArgumentOutOfRangeException(nameof(upgrade), upgrade, "A gravity field has no such upgrade.");
        }
    }
}
