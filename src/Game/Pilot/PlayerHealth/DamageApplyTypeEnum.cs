namespace Quenvell.Game;

/// <summary>Whether damage comes at once or over time.</summary>
public enum DamageApplyTypeEnum
{
    None = 0,
    Instant = 1,
    Constant = 2,
}
