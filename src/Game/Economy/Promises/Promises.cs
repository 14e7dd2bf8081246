namespace Quenvell.Game;

/// <summary>Finds what the player can look forward to.</summary>
public sealed class Promises(Func<IEnumerable<IPromises>> features, TimeProvider clock)
{
    /// <summary>In seconds. Shorter waits are not announced, since nobody leaves the game for them.</summary>
    private const double ShortWait = 10 * TimeUtils.SecondsInMinute;

    /// <summary>In seconds. What comes true sooner is a better reason to come back.</summary>
    private const double HalfDay = 12 * TimeUtils.SecondsInHour;

    /// <summary>In seconds. What comes true later is no reason to come back tonight or tomorrow.</summary>
    private const double LongWait = 24 * TimeUtils.SecondsInHour;

    /// <summary>Whether something that brings the player further waits for them. Capsules don't count, since they can be opened at any time.</summary>
    public bool IsWorkWaiting => FindReady().Any(static promise => promise.Kind != PromiseKindEnum.Capsule && !IsMereGain(promise));

    /// <summary>
    /// What is worth coming back for, in the order of time. What the player began last is always among it. Otherwise the greatest of each kind is preferred.
    /// </summary>
    public IReadOnlyList<Promise> FindDue(int most)
    {
        var due = FindComing();
        var begun = due.Where(static promise => promise.Begun > 0)
            .OrderBy(static promise => promise.Kind == PromiseKindEnum.Product).ThenByDescending(static promise => promise.Begun).Take(1);
        var greatest = due.OrderBy(RankDue).ToList();
        return [.. begun.Concat(greatest).DistinctBy(static promise => promise.Kind).Union(greatest).Take(most).OrderBy(static promise => promise.SecondsLeft)];
    }

    /// <summary>The best reason to come back tonight or tomorrow. Null if there is none except income.</summary>
    public Promise? FindBest() =>
        FindGreatest(FindComing()) is { Kind: not PromiseKindEnum.Income, SecondsLeft: <= LongWait } best ? best : null;

    /// <summary>
    /// What is ready and waits for the player. News comes first, one of each kind before the others. Then follows what was ready earlier, and at the end what
    /// brings the player no further. Products of machines are left out, since they are already in the wallet. New planets keep the order in which they wait,
    /// whenever they were completed.
    /// </summary>
    /// <param name="ready">What was completed during the player's absence.</param>
    public IReadOnlyList<Promise> FindKept(IEnumerable<Promise> ready)
    {
        var waiting = FindReady().ToList();
        var completed = ready.Where(static promise => promise.Kind is not (PromiseKindEnum.Product or PromiseKindEnum.Planet));
        var news = Rank(completed.Union(waiting.Where(IsNews))).ToList();
        return [.. news.DistinctBy(static promise => promise.Kind).Union(news).Union(Rank(waiting).OrderBy(IsMereGain))];
    }

    /// <summary>
    /// The news that says most to a player who comes back. If there are several kinds, another one is chosen each day. A planet is left out if there is other
    /// news or a town can grow, since the player has designed it. News from the world comes before news that only opens a window, and the ending comes before
    /// everything.
    /// </summary>
    /// <returns>Without any news the most important thing that waits for the player, or null.</returns>
    public Promise? FindHeadline(IReadOnlyCollection<Promise> ready)
    {
        var kept = FindKept(ready);
        if (kept is [{ Kind: PromiseKindEnum.Ending } ending, ..]) return ending;
        var news = kept
            .Where(promise => IsNews(promise) || ready.Any(done => (done.Kind, done.Name) == (promise.Kind, promise.Name)))
            .DistinctBy(static promise => promise.Kind).ToList();
        if (news.Count > 1 || kept.Any(static promise => promise.Kind == PromiseKindEnum.Town))
            news.RemoveAll(static promise => promise.Kind == PromiseKindEnum.Planet);
        if (news.Exists(static promise => promise.LeadsOut)) news.RemoveAll(static promise => !promise.LeadsOut);
        if (news.Count == 0) news = [.. kept.Take(1)];
        return news.Count > 0 ? news[(clock.Today() - default(DateTime)).Days % news.Count] : null;
    }

    /// <summary>
    /// Lets the first promise of each kind stand for all others of that kind, the most important first. Towns that can grow and towns with wishes are of one
    /// kind here. A single planet where nobody would settle is listed, and only if there is nothing else.
    /// </summary>
    public static IEnumerable<Promise> Gather(IEnumerable<Promise> kept)
    {
        var all = kept.ToList();
        var useful = all.FindAll(static promise => !promise.IsMereSight);
        return
            from promise in useful.Count > 0 ? useful : all.Take(1)
            group promise by promise.IsFromTown ? PromiseKindEnum.Town : promise.Kind into alike
            let first = alike.First()
            orderby IsMereGain(first), first.Kind
            select first with { Others = alike.Count() - 1 };
    }

    /// <summary>
    /// Returns the greatest of these promises, if possible one that comes true within half a day, or at least within a day. Null if there is none.
    /// </summary>
    public static Promise? FindGreatest(IEnumerable<Promise> due) => due.MinBy(RankDue);

    private static (bool IsLate, bool CanWait, bool IsTrade, PromiseKindEnum Kind, float Growth, double Seconds) RankDue(Promise promise) => (
        promise.SecondsLeft > LongWait, promise.SecondsLeft > HalfDay || promise.Kind >= PromiseKindEnum.Product, IsMereTrade(promise), promise.Kind,
        -promise.Growth, promise.SecondsLeft);

    /// <summary>Whether the promise is always news, since the player can't have had it before or has sent for it themselves.</summary>
    private static bool IsNews(Promise promise) =>
        promise.Kind is PromiseKindEnum.Ending or PromiseKindEnum.People or PromiseKindEnum.Building or PromiseKindEnum.Universe or PromiseKindEnum.BlackHole
            or PromiseKindEnum.Expedition or PromiseKindEnum.Letter;

    /// <summary>Whether the player can only trade with a town that has stopped growing, or look at a planet that has worked for a while.</summary>
    private static bool IsMereGain(Promise promise) => promise.Kind == PromiseKindEnum.Planet || IsMereTrade(promise);

    private static bool IsMereTrade(Promise promise) => promise is { Kind: PromiseKindEnum.Wish, Growth: >= 1 };

    private static IOrderedEnumerable<Promise> Rank(IEnumerable<Promise> kept) => kept.OrderBy(static promise => promise.Kind);

    /// <summary>Promises with the same name count as one, and income counts only if there is nothing else.</summary>
    private List<Promise> FindComing()
    {
        var coming = features().SelectMany(static feature => feature.FindPromises())
            .Where(static promise => promise.SecondsLeft >= ShortWait && double.IsFinite(promise.SecondsLeft))
            .OrderBy(static promise => promise.SecondsLeft).DistinctBy(static promise => promise.Name).ToList();
        if (coming.Exists(static promise => promise.Kind != PromiseKindEnum.Income)) coming.RemoveAll(static promise => promise.Kind == PromiseKindEnum.Income);
        return coming;
    }

    private IEnumerable<Promise> FindReady() => features().SelectMany(static feature => feature.FindReady());
}
