namespace Quenvell.Game;

/// <summary>Knows by name what the player can look forward to.</summary>
public sealed class Promises(Func<IEnumerable<IPromises>> features)
{
    /// <summary>Nobody leaves for less.</summary>
    private const double ShortWait = 10 * TimeUtils.SecondsInMinute;

    /// <summary>What is worth coming back for: the soonest of each kind first, and all in the order in which they come.</summary>
    /// <param name="most">No more of them.</param>
    public IReadOnlyList<Promise> FindDue(int most)
    {
        var due = FindAll().Where(static promise => promise.SecondsLeft >= ShortWait && double.IsFinite(promise.SecondsLeft))
            .OrderBy(static promise => promise.SecondsLeft).ToList();
        var firsts = due.DistinctBy(static promise => promise.Kind).OrderBy(static promise => promise.Kind);
        return [.. firsts.Union(due).Take(most).OrderBy(static promise => promise.SecondsLeft)];
    }

    /// <summary>What is there and waits for the player.</summary>
    public IEnumerable<Promise> FindKept() => FindAll().Where(static promise => promise.SecondsLeft <= 0);

    private IEnumerable<Promise> FindAll() => features().SelectMany(static feature => feature.FindPromises());
}
