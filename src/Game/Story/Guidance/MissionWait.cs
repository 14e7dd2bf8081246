namespace Quenvell.Game;

/// <summary>What takes a mission forward by itself.</summary>
/// <param name="Tell">"Pelvaru explodes in 4m". Nothing if it isn't worth telling.</param>
/// <param name="CountSeconds">Until then.</param>
/// <param name="Price">What has to come together for it, if that is what he waits for.</param>
public sealed record MissionWait(Func<string> Tell, Func<double> CountSeconds, IReadOnlyDictionary<ResourceTypeEnum, int>? Price = null);
