namespace Quenvell.Data;

/// <summary>Whether production is reckoned while playing, away, or on a layer out of sight.</summary>
public enum AutomationTypeEnum
{
    None = -1,
    Online = 0,
    Offline = 1,
    Offscreen = 2,
}
