namespace Quenvell.UI;

/// <summary>The days of the login rewards. The names are configuration keys.</summary>
public enum DailyRewardDaysEnum
{
    none = 0,
    day_1_reward = 1,
    day_2_reward = 2,
    day_3_reward = 3,
    day_4_reward = 4,
    day_5_reward = 5,
    day_6_reward = 6,
    day_7_reward = 7,
}
