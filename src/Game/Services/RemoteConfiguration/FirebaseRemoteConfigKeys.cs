namespace Quenvell.Game;

/// <summary>Keys that are used directly. Others are built from the names of daily rewards, daily tasks, quests and the six numbers.</summary>
public static class FirebaseRemoteConfigKeys
{
    public const string AndroidGameVersion = "android_game_version";
    public const string IosGameVersion = "ios_game_version";
    public const string Equations = "equations";
    public const string Mails = "mails";
    public const string MissionRewards = "mission_rewards";
    public const string MinWaitTimeForOfflineReward = "min_wait_time_for_offline_reward";
}
