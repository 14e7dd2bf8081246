namespace Quenvell.Game;

/// <summary>Knows by name what the player can look forward to.</summary>
public sealed class Promises(Func<IEnumerable<IPromises>> features, TimeProvider clock)
{
    /// <summary>Nobody leaves for less.</summary>
    private const double ShortWait = 10 * TimeUtils.SecondsInMinute;

    /// <summary>
    /// What is worth coming back for: the soonest of each kind first, and all in the order in which they come. What has the same name is one reason.
    /// </summary>
    /// <param name="most">No more of them.</param>
    public IReadOnlyList<Promise> FindDue(int most)
    {
        var due = FindAll().Where(static promise => promise.SecondsLeft >= ShortWait && double.IsFinite(promise.SecondsLeft))
            .OrderBy(static promise => promise.SecondsLeft).DistinctBy(static promise => promise.Name).ToList();
        var firsts = due.DistinctBy(static promise => promise.Kind).OrderBy(static promise => promise.Kind);
        return [.. firsts.Union(due).Take(most).OrderBy(static promise => promise.SecondsLeft)];
    }

    /// <summary>
    /// What is there and waits for the player: what is new before what he could have had already. The first of all is another sort of thing from day to
    /// day, as long as there are several.
    /// </summary>
    /// <param name="ready">What was done in his absence.</param>
    public IReadOnlyList<Promise> FindKept(IEnumerable<Promise> ready)
    {
        List<Promise> kept = [.. Rank(ready), .. Rank(FindAll().Where(static promise => promise.SecondsLeft <= 0))];
        if (kept.Count == 0) return kept;
        var first = ChooseFirst(kept);
        return [first, .. kept.Where(promise => promise != first)];
    }

    /// <summary>Every sort rests on every other day, unless there is nothing else.</summary>
    private Promise ChooseFirst(IEnumerable<Promise> kept)
    {
        var day = (clock.Today() - default(DateTime)).Days;
        var sorts = kept.DistinctBy(static promise => promise.Kind).ToLookup(promise => ((int)promise.Kind + day) % 2 == 0);
        Promise[] todays = [.. sorts[sorts.Contains(true)]];
        return todays[day / 2 % todays.Length];
    }

    private static IOrderedEnumerable<Promise> Rank(IEnumerable<Promise> kept) => kept.OrderBy(static promise => promise.Kind);

    private IEnumerable<Promise> FindAll() => features().SelectMany(static feature => feature.FindPromises());
}
