/*
 * Numbers the kinds of task, with None as the default value.
 */
namespace Quenvell.Game;

public enum CivilizationBasicTaskTypeEnum
{
    None = 0,
    Delivery = 1,
}
