namespace Quenvell.Data;

/// <summary>The achievements. Each number is that of the quest.</summary>
public enum AchievementsTypeEnum
{
    None = 0,
    Quest1Completed = 1,
    Quest2Completed = 2,
    Quest3Completed = 3,
    Quest4Completed = 4,
    Quest5Completed = 5,
    Quest6Completed = 6,
    Quest7Completed = 7,
    Quest8Completed = 8,
    Quest9Completed = 9,
    Quest10Completed = 10,
    Quest11Completed = 11,
    Quest12Completed = 12,
    Quest13Completed = 13,
    Quest14Completed = 14,
    Quest15Completed = 15,
}
