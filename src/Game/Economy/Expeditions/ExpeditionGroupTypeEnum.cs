/*
 * Keys the configured expeditions and is kept in each started one, so existing members must keep
 * their meaning.
 */
namespace Quenvell.Game;

public enum ExpeditionGroupTypeEnum
{
    None = 0,
    ExperienceExpeditions = 1,
    ResourcesExpeditions = 2,
    VirtualCurrencyExpeditions = 3,
}
