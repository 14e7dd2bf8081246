namespace Quenvell.Game;

/// <summary>What a group of expeditions brings home.</summary>
public enum ExpeditionGroupTypeEnum
{
    None = 0,
    ExperienceExpeditions = 1,
    ResourcesExpeditions = 2,
    VirtualCurrencyExpeditions = 3,
}
