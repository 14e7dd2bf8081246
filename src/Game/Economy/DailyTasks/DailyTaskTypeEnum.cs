namespace Quenvell.Data;

/// <summary>The kinds of daily tasks. The configuration keys are made from these names.</summary>
public enum DailyTaskTypeEnum
{
    None = 0,
    Build = 2,
    TimeSpend = 3,
    ResourceSpend = 4,
    TravelLength = 5,
    Premium = 6,
    Unload = 7,
    WatchAd = 8,
    MemoryGame = 9,
    Expedition = 10,
    ManualCollect = 11,
    Test = 12,
}
