namespace Quenvell.Game;

public enum MagneticFieldsUpgradeTypeEnum
{
    None = 0,
    ProductionAmount = 1,
    ProductionTime = 2,
    Stock = 4,
    BoostTime = 6,
}
