namespace Quenvell.Data;

/// <summary>How often something causes damage.</summary>
public enum DamageApplyTypeEnum
{
    None = 0,
    Instant = 1,
    Constant = 2,
}
