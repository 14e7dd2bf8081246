namespace Quenvell.Game;

internal static class AbsenceTexts
{
    /// <summary>A smaller difference between the absence and the time that counts isn't mentioned.</summary>
    private const double SecondsToTell = 10 * TimeUtils.SecondsInMinute;

    /// <summary>From this many hours on, an absence is told in days.</summary>
    private const int HoursToCount = 24;

    /// <summary>Text such as "Away time 10:05:00, of which 3h count: upgrades add more".</summary>
    public static string TellTime(OpenOfflineRewardsWindowSignal signal, bool canGrow)
    {
        var isWhole = signal.TimeAway <= signal.Time + SecondsToTell;
        var seconds = isWhole ? signal.Time : signal.TimeAway;
        var isLong = seconds >= HoursToCount * TimeUtils.SecondsInHour;
        var away = $"Away time {(isLong ? TimeUtils.ToLength(seconds) : TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(seconds))}";
        return isWhole ? away : $"{away}, of which {TimeUtils.ToLength(signal.Time)} count{(canGrow ? ": upgrades add more" : "")}";
    }

    /// <summary>Text such as "It stood still for a while for want of Quarks and Electrons".</summary>
    public static string TellMissing(ResourceTypeEnum[] missing) =>
        missing.Length == 0
            ? ""
            : $"It stood still for a while for want of {string.Join(" and ", missing.Select(static resource => ResourceTexts.NameOf(resource, 0)))}";

    /// <summary>Says what the player can do with what lies in the storages of gravitons.</summary>
    public static string TellStored(OpenOfflineRewardsWindowSignal news) =>
        news.AreStoragesFull ? "They are full, and rest until you empty them. Click one to let it hold more"
        : news.GravitonOfflineStorageResources.Count > 0 && news.Doubling.Count == 0
            ? "A cosmic string brings home what a graviton gathers. Then you can double it."
        : "";

    /// <summary>Text such as "Used for it: -22k Hydrogen, -4k Helium", about what the gains above were made of.</summary>
    public static string TellUsed(IReadOnlyDictionary<ResourceTypeEnum, int> resources)
    {
        var used = resources.Where(static pair => pair.Value < 0)
            .Select(static pair => $"<color=#FF8698>{NumberUtils.ToShortScale(pair.Value)}</color> {ResourceTexts.NameOf(pair.Key, pair.Value)}").ToList();
        return used.Count == 0 ? "" : $"Used for it: {string.Join(", ", used)}";
    }

    /// <summary>Text such as "Double Nucleons and 2 more", about what cosmic strings have brought.</summary>
    public static string TellDoubled(OpenOfflineRewardsWindowSignal news)
    {
        var others = news.Doubling.Count > 1 ? $" and {news.Doubling.Count - 1} more" : "";
        return $"Double {ResourceTexts.NameOf(BestFirst(news).First().Key, 0)}{others}";
    }

    /// <summary>What can be doubled, the largest amount first.</summary>
    public static IEnumerable<KeyValuePair<ResourceTypeEnum, int>> BestFirst(OpenOfflineRewardsWindowSignal news) =>
        news.Doubling.OrderByDescending(static gain => gain.Value);
}
