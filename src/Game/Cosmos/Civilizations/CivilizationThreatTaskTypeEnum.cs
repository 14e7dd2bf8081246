namespace Quenvell.Game;

/// <summary>What threatens a civilization.</summary>
public enum CivilizationThreatTaskTypeEnum
{
    None = 0,
    Meteor = 1,
}
