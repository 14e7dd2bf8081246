namespace Quenvell.Game;

/// <summary>
/// Chooses the news for the report about an absence. The report begins with what the player was promised before they left, or else with the greatest news that
/// they haven't ignored for long.
/// </summary>
public sealed class NewsChoice(
    Promises promises, LastPromise last, IgnoredNews ignored, Wounds wounds, NextUpgrade nextUpgrade, UsefulWork work, SupplyAdvice supplies,
    FinishedWork finished, IdleBooster booster)
{
    private const int Most = 6;

    /// <summary>News that the player has ignored for long is only chosen if there would be less than this.</summary>
    private const int Fewest = 2;

    private AbsenceReport? _report;

    /// <summary>Whether the player was told of this before they left.</summary>
    public bool WasPromised(Promise news) => news.Name == _report?.Data.Promised;

    /// <summary>Returns the news with which the report begins, or null, and what else is worth a look.</summary>
    public (Promise? Headline, IReadOnlyList<Promise> Others) Find(AbsenceReport report)
    {
        report.Ready = [.. report.Ready.Where(IsOpen)];
        List<Promise> ready = [.. report.Ready.Select(finished.TellUse)];
        var kept = promises.FindKept(ready);
        if (report != _report) Begin(report, kept);
        var headline = FindHeadline(ready, kept);
        var others = FindOthers(report, kept.Where(promise => promise != headline && !(promise.IsMereSight && headline?.IsMereSight == true)));
        return (headline, [.. others.OrderBy(ignored.IsOld).Where((news, index) => index < Fewest || !ignored.IsOld(news)).Take(Most)]);
    }

    /// <summary>The player can come back to the report after they have used what was ready.</summary>
    private bool IsOpen(Promise ready) => ready switch
    {
        { Kind: PromiseKindEnum.Recipe } => !work.IsBegun(ready),
        { Kind: PromiseKindEnum.Star, Star: { } star } => star.CurrentStarState < StarStateEnum.SupernovaRemnant,
        _ => true,
    };

    /// <summary>Called when the player opens another report than before. They may have read it already.</summary>
    private void Begin(AbsenceReport report, IReadOnlyList<Promise> kept)
    {
        _report = report;
        nextUpgrade.Reach(report.Gains.GetValueOrDefault(ResourceTypeEnum.Quark));
        if (report.Data.IsClaimed) return;
        if (last.TakeKept(kept) is { } promised) report.Data.Promised = promised.Name;
        ignored.Count(FindOthers(report, kept));
    }

    private Promise? FindHeadline(List<Promise> ready, IReadOnlyList<Promise> kept)
    {
        var greatest = promises.FindHeadline(ready);
        if (greatest is null or { Kind: PromiseKindEnum.Ending }) return greatest;
        return kept.FirstOrDefault(WasPromised)
            ?? (ignored.IsOld(greatest) ? kept.FirstOrDefault(promise => !ignored.IsOld(promise)) : null)
            ?? greatest;
    }

    /// <param name="kept">News, the most important first.</param>
    private List<Promise> FindOthers(AbsenceReport report, IEnumerable<Promise> kept)
    {
        List<Promise> others = [.. report.Products.Where(made => !work.IsBegun(made)).Select(finished.Tell), .. Promises.Gather(kept)];
        if (booster.Announce() is { } race) others.Insert(Math.Min(1, others.Count), race);
        if (wounds.Find() is { } wound) others.Insert(Math.Min(1, others.Count), wound);
        if (supplies.Find(report.Gains.Keys) is { } lack) others.Add(lack);
        if (nextUpgrade.FindReached() is { } upgrade && !others.Exists(news => news.Name == upgrade.Name)) others.Add(upgrade);
        others.AddRange(work.Announce());
        return others;
    }
}
