namespace Quenvell.Data;

/// <summary>How often damage is dealt.</summary>
public enum DamageApplyTypeEnum
{
    None = 0,
    Instant = 1,
    Constant = 2,
}
