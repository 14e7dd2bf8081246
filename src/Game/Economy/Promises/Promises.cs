namespace Quenvell.Game;

/// <summary>Knows by name what the player can look forward to.</summary>
public sealed class Promises(Func<IEnumerable<IPromises>> features, TimeProvider clock)
{
    /// <summary>Nobody leaves for less.</summary>
    private const double ShortWait = 10 * TimeUtils.SecondsInMinute;

    /// <summary>
    /// What is worth coming back for: the soonest of each kind first, and all in the order in which they come. What has the same name is one reason, and mere
    /// income only counts where there is no other.
    /// </summary>
    /// <param name="most">No more of them.</param>
    public IReadOnlyList<Promise> FindDue(int most)
    {
        var due = FindAll().Where(static promise => promise.SecondsLeft >= ShortWait && double.IsFinite(promise.SecondsLeft))
            .OrderBy(static promise => promise.SecondsLeft).DistinctBy(static promise => promise.Name).ToList();
        if (due.Exists(static promise => promise.Kind != PromiseKindEnum.Income)) due.RemoveAll(static promise => promise.Kind == PromiseKindEnum.Income);
        var firsts = due.DistinctBy(static promise => promise.Kind).OrderBy(static promise => promise.Kind);
        return [.. firsts.Union(due).Take(most).OrderBy(static promise => promise.SecondsLeft)];
    }

    /// <summary>
    /// What is there and waits for the player: something of each sort first, and what is new before what he could have had already. What a machine has made
    /// is in his wallet, and waits for nothing.
    /// </summary>
    /// <param name="ready">What was done in his absence.</param>
    public IReadOnlyList<Promise> FindKept(IEnumerable<Promise> ready)
    {
        var waiting = FindAll().Where(static promise => promise.SecondsLeft <= 0).ToList();
        var kept = Rank(ready.Where(static promise => promise.Kind != PromiseKindEnum.Product).Union(waiting.Where(IsNews))).Union(Rank(waiting)).ToList();
        return [.. kept.DistinctBy(static promise => promise.Kind).Union(kept)];
    }

    /// <summary>
    /// The one of them that says most to who comes back. It is another sort of thing from day to day, as long as there are several. A planet that he has
    /// designed himself surprises him least, and what leads out into the world comes before what only opens a window. Nothing comes before the ending.
    /// </summary>
    /// <returns>Without any news the greatest thing that waits for him, or null.</returns>
    public Promise? FindHeadline(IReadOnlyCollection<Promise> ready)
    {
        var kept = FindKept(ready);
        if (kept is [{ Kind: PromiseKindEnum.Ending } ending, ..]) return ending;
        var news = kept
            .Where(promise => IsNews(promise) || ready.Contains(promise))
            .DistinctBy(static promise => promise.Kind).ToList();
        if (news.Count > 1) news.RemoveAll(static promise => promise.Kind == PromiseKindEnum.Planet);
        if (news.Exists(static promise => promise.LeadsOut)) news.RemoveAll(static promise => !promise.LeadsOut);
        if (news.Count == 0) news = [.. kept.Take(1)];
        return news.Count > 0 ? news[(clock.Today() - default(DateTime)).Days % news.Count] : null;
    }

    /// <summary>He can't have had it before, or has sent for it himself.</summary>
    private static bool IsNews(Promise promise) =>
        promise.Kind is PromiseKindEnum.Ending or PromiseKindEnum.People or PromiseKindEnum.Building or PromiseKindEnum.Expedition;

    private static IOrderedEnumerable<Promise> Rank(IEnumerable<Promise> kept) => kept.OrderBy(static promise => promise.Kind);

    private IEnumerable<Promise> FindAll() => features().SelectMany(static feature => feature.FindPromises());
}
