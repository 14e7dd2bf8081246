namespace Quenvell.Game;

public enum PushNotificationIdEnum
{
    None = 0,
    D1Entry = 1,
    WatchAdsEvent = 2,
    OfflineLimitsReached = 3,
    D3Entry = 4,
    D7Entry = 5,
    D30Entry = 6,
}
