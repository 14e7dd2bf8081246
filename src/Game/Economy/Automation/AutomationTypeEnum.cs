namespace Quenvell.Data;

/// <summary>Whether income is calculated for a time in which the player plays, is away, or is in another layer.</summary>
public enum AutomationTypeEnum
{
    None = -1,
    Online = 0,
    Offline = 1,
    Offscreen = 2,
}
