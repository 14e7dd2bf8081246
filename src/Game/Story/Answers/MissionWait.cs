namespace Quenvell.Game;

/// <summary>Something that brings a mission forward without the player.</summary>
/// <param name="Tell">Returns a text such as "Pelvaru explodes in 4m", or an empty one if the wait isn't worth mentioning.</param>
/// <param name="CountSeconds">Returns the seconds until the end of the wait.</param>
/// <param name="Price">The resources that must come together, if the wait is for resources.</param>
/// <param name="Star">The star that ends then, if the wait is for its core.</param>
public sealed record MissionWait(Func<string> Tell, Func<double> CountSeconds, IReadOnlyDictionary<ResourceTypeEnum, int>? Price = null, StarData? Star = null);
