namespace Quenvell.Game;

/// <summary>The boosters that work on the whole game, by the names that their timers bear.</summary>
internal static class GlobalBoosters
{
    public static readonly IReadOnlyDictionary<string, int> Factors = new Dictionary<string, int>
    {
        [nameof(ResourceTypeEnum.Boost2)] = 2,
        [nameof(ResourceTypeEnum.Boost4)] = 4,
        [nameof(ResourceTypeEnum.Boost10)] = 10,
    };

    /// <summary>The one that runs, if any. Of several, the last one counts. What ended while the game was closed is over before anybody hears of it.</summary>
    public static string? FindRunning(TimeManager timeManager) =>
        Factors.Keys.LastOrDefault(booster =>
            timeManager.RequestTimestampEnd(booster, CompletedActionTypeEnum.Boost) >= timeManager.GetDateTimeNowInSeconds);
}
