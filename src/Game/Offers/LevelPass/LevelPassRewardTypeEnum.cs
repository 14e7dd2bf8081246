namespace Quenvell.Data;

public enum LevelPassRewardTypeEnum
{
    None = 0,
    ResourceTypeEnum = 1,
    CurrencyTypeEnum = 2,
    ParticleBlueprintEnum = 3,
}
