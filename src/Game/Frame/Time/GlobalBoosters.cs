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
}
