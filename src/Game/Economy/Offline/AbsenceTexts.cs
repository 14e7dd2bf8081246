using System.Globalization;

namespace Quenvell.Game;

internal static class AbsenceTexts
{
    /// <summary>A smaller difference between the absence and the time that counts isn't mentioned.</summary>
    private const double SecondsToTell = 10 * TimeUtils.SecondsInMinute;

    /// <summary>From this many hours on, an absence is told in days.</summary>
    private const int HoursToCount = 24;

    private const string UsedColour = "#FF8698";
    private const string Strings = "cosmic strings";

    /// <summary>Text such as "Away time 10:05:00, of which 3h count: upgrades add more".</summary>
    public static string TellTime(AbsenceReport news, bool canGrow)
    {
        var isWhole = news.Data.TimeAway <= news.Data.Time + SecondsToTell;
        var seconds = isWhole ? news.Data.Time : news.Data.TimeAway;
        var isLong = seconds >= HoursToCount * TimeUtils.SecondsInHour;
        var away = $"Away time {(isLong ? TimeUtils.ToLength(seconds) : TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(seconds))}";
        return isWhole ? away : $"{away}, of which {TimeUtils.ToLength(news.Data.Time)} count{(canGrow ? ": upgrades add more" : "")}";
    }

    /// <summary>Text such as "With more quarks and electrons at hand, it would have brought more". The player may have got some of them since.</summary>
    public static string TellMissing(ResourceTypeEnum[] missing) =>
        missing.Length == 0
            ? ""
            : $"With more {string.Join(" and ", missing.Select(static resource => ResourceTexts.NameOf(resource, 0)))} at hand, it would have brought more";

    /// <summary>Says what the player can do with what lies in the storages of gravitons.</summary>
    public static string TellStored(AbsenceReport news) =>
        news.AreStoragesFull ? "They are full, and rest until you empty them. Click one to let it hold more"
        : news.GravitonOfflineStorageResources.Count > 0 ? "They are still there. A cosmic string would bring them home"
        : "";

    /// <summary>Text such as "5,200 − 1,000 = +4,200", in whole numbers so that the player can check it. A single amount needs no sum.</summary>
    public static string TellBalance(AbsenceBalance balance)
    {
        var gain = string.Create(CultureInfo.InvariantCulture, $"{balance.Gain:+#,0;−#,0;0}");
        var sum = balance is { Made: > 0, Used: > 0 }
            ? string.Create(CultureInfo.InvariantCulture, $"{balance.Made:#,0} <color={UsedColour}>− {balance.Used:#,0}</color> = ")
            : "";
        return $"{sum}<b><color={(balance.Gain < 0 ? UsedColour : "#8DFFC6")}>{gain}</color></b>";
    }

    /// <summary>
    /// What the sum of the gains leaves out. The largest loss comes first, such as "Electron −35.2k, used by planets" or "16.7k electrons became atoms".
    /// </summary>
    /// <param name="hidden">How many gains have no room in the sum.</param>
    public static string TellMore(AbsenceReport news, int hidden) =>
        news.Balances.Where(static balance => balance.Gain < 0).MinBy(static balance => balance.Gain) is { } loss
            ? TellLoss(loss, FindUser(news, loss.Resource))
        : hidden > 0 ? $"{hidden} more, and who has made it"
        : "Who has made it";

    /// <summary>What a source has made of a resource, or used, in red.</summary>
    public static string TellPart(double amount) =>
        amount < 0 ? $"<color={UsedColour}>−{NumberUtils.ToShortScale(-amount)}</color>" : NumberUtils.ToShortScale(amount);

    /// <summary>What cosmic strings have taken to gluon fields isn't lost, since the gains include what was made of it.</summary>
    private static string TellLoss(AbsenceBalance loss, string user) => (user, loss.Resource) switch
    {
        (Strings, ResourceTypeEnum.Quark) => $"{ResourceTexts.Tell(loss.Resource, -loss.Gain)} became nucleons",
        (Strings, ResourceTypeEnum.Nucleon or ResourceTypeEnum.Electron) => $"{ResourceTexts.Tell(loss.Resource, -loss.Gain)} became atoms",
        _ => $"{ResourceTexts.NameOf(loss.Resource)} {TellPart(loss.Gain)}, used by {user}",
    };

    /// <summary>Returns who has used most of the resource, such as "planets".</summary>
    private static string FindUser(AbsenceReport news, ResourceTypeEnum resource) =>
        news.Data.Made.MinBy(made => made.Value.GetValueOrDefault(resource)).Key is var user && user != AbsenceReport.Gravitons
            ? ProducerTexts.TitleOf(user).ToLowerInvariant()
            : Strings;

    /// <summary>What can be doubled, the largest amount first.</summary>
    public static IEnumerable<KeyValuePair<ResourceTypeEnum, int>> BestFirst(AbsenceReport news) =>
        news.Data.Doubling.OrderByDescending(static gain => gain.Value);
}
