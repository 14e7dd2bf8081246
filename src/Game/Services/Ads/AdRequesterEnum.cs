namespace Quenvell.Game;

/// <summary>The feature that asked for a rewarded video.</summary>
public enum AdRequesterEnum
{
    None = 0,
    BonusEquipmentItem = 1,
    RandomRewardedVideo = 2,
    ExpeditionReward = 3,
    MissionReward = 4,
    DailyReward = 5,
    DailyTask = 6,
    PlayerRespawn = 7,
    QuestReward = 8,
    OfflineReward = 9,
    MendeleevReward = 10,
    BosonReward = 11,
    IsotopeReward = 12,
    ResourceDetailReward = 13,
    WatchAdsEvent = 14,
    DebugRequester = 10000000,
}
