namespace Quenvell.Game;

/// <summary>Counts in how many reports the player has read the same news without following it.</summary>
public sealed class IgnoredNews(SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.IgnoredNews), IInitializable
{
    /// <summary>After this many reports, the news makes room for other news.</summary>
    private const int MostReports = 2;

    /// <summary>The number of reports by the name of the news.</summary>
    [SaveField] private Dictionary<string, int> _reports = [];

    public void Initialize() => LoadFields();

    /// <summary>
    /// Counts a new report. News that isn't in it starts anew when it comes back. Products always are news, since they were made after the last report.
    /// </summary>
    public void Count(IEnumerable<Promise> news)
    {
        var names = news.Where(static promise => promise.Kind != PromiseKindEnum.Product).Select(static promise => promise.Name).ToHashSet();
        foreach (var gone in _reports.Keys.Except(names).ToList()) _reports.Remove(gone);
        foreach (var name in names) _reports[name] = Math.Min(_reports.GetValueOrDefault(name), MostReports) + 1;
        SaveFields(forceImmediateWrite: false);
    }

    public bool IsOld(Promise promise) => _reports.GetValueOrDefault(promise.Name) > MostReports;
}
