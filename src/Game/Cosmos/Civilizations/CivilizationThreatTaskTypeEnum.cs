/*
 * Dangers that a CivilizationThreatTaskSO can name; None is the default.
 */
namespace Quenvell.Game;

public enum CivilizationThreatTaskTypeEnum
{
    None = 0,
    Meteor = 1,
}
