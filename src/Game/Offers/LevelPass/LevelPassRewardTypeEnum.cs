namespace Quenvell.Data;

/// <summary>The kinds of level-pass reward.</summary>
public enum LevelPassRewardTypeEnum
{
    None = 0,
    ResourceTypeEnum = 1,
    CurrencyTypeEnum = 2,
    ParticleBlueprintEnum = 3,
}
