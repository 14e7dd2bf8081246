namespace Quenvell.Game;

/// <summary>Counts in how many reports the player has read the same news without following it.</summary>
public sealed class IgnoredNews(SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.IgnoredNews), IInitializable
{
    /// <summary>After this many reports, the news makes room for other news.</summary>
    private const int MostReports = 2;

    /// <summary>The number of reports by the text of the news.</summary>
    [SaveField] private Dictionary<string, int> _reports = [];

    public void Initialize() => LoadFields();

    /// <summary>
    /// Counts a new report. News that isn't in it starts anew when it comes back, and so does a town with other wishes. Products always are news, since they were
    /// made after the last report, and so are towns that can grow.
    /// </summary>
    public void Count(IEnumerable<Promise> news)
    {
        var texts = news.Where(static promise => promise.Kind is not (PromiseKindEnum.Product or PromiseKindEnum.Town)).Select(TextOf).ToHashSet();
        foreach (var gone in _reports.Keys.Except(texts).ToList()) _reports.Remove(gone);
        foreach (var text in texts) _reports[text] = Math.Min(_reports.GetValueOrDefault(text), MostReports) + 1;
        SaveFields(forceImmediateWrite: false);
    }

    public bool IsOld(Promise promise) => _reports.GetValueOrDefault(TextOf(promise)) > MostReports;

    private static string TextOf(Promise promise) => $"{promise.Name}: {promise.Gain}";
}
