namespace Quenvell.Game;

internal static class MagneticFieldLevels
{
    /// <summary>Returns a reference, so that the level can also be raised.</summary>
    public static ref int Level(this MagneticFieldData field, MagneticFieldsUpgradeTypeEnum upgrade)
    {
        switch (upgrade)
        {
            case MagneticFieldsUpgradeTypeEnum.ProductionAmount: return ref field.ProductionAmountLevel;
            case MagneticFieldsUpgradeTypeEnum.ProductionTime: return ref field.ProductionTimeLevel;
            case MagneticFieldsUpgradeTypeEnum.Stock: return ref field.StockLevel;
            case MagneticFieldsUpgradeTypeEnum.BoostTime: return ref field.BoostTimeLevel;
            default: throw new ArgumentOutOfRangeException(nameof(upgrade), upgrade, "A gluon field has no such upgrade.");
        }
    }
}
