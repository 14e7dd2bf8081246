namespace Quenvell.UI;

/// <summary>
/// Shows news from space, towns that wish for what the player has, a race, and an idle machine or crew that could be of use, each with the way there.
/// </summary>
public sealed class WaitingWork : SceneComponent
{
    [Content] private readonly ItemList _finds = null!;

    [Service] private readonly IdleBooster _booster = null!;
    [Service] private readonly UsefulWork _work = null!;

    /// <param name="leave">Closes the window and begins the journey that it gets.</param>
    public void Show(Action<Action> leave, IEnumerable<Promise> finds)
    {
        List<Promise> waiting = [.. Promises.Gather(finds), .. _work.Announce()];
        if (_booster.Announce() is { } race) waiting.Insert(Math.Min(1, waiting.Count), race);
        _finds.Show<KeptPromise, Promise>(waiting, (row, promise) => row.Show(promise, leave));
        Object.Active = waiting.Count > 0;
    }
}
