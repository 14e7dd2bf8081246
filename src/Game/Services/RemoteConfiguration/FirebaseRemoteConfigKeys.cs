namespace Quenvell.Game;

/// <summary>
/// The keys that code names. The others follow from their kind: the days of the daily rewards, the daily tasks, the quests
/// and the six numbers.
/// </summary>
public static class FirebaseRemoteConfigKeys
{
    public const string AndroidGameVersion = "android_game_version";
    public const string IosGameVersion = "ios_game_version";
    public const string Equations = "equations";
    public const string Mails = "mails";
    public const string MissionRewards = "mission_rewards";
    public const string MinWaitTimeForOfflineReward = "min_wait_time_for_offline_reward";
}
