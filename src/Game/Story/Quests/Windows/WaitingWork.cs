namespace Quenvell.UI;

/// <summary>Shows news from space, towns that wish for what the player has, and an idle machine that could be of use, each with the way there.</summary>
public sealed class WaitingWork : SceneComponent
{
    private const int MostFinds = 3, MostTowns = 2;

    [Content] private readonly ItemList _finds = null!;
    [Content] private readonly ItemList _towns = null!;
    [Content] private readonly ItemList _idle = null!;

    private TownWishes _wishes = null!;
    private UsefulWork _work = null!;

    public void Init(TownWishes wishes, UsefulWork work) => (_wishes, _work) = (wishes, work);

    /// <param name="leave">Closes the window and begins the journey that it gets.</param>
    /// <param name="finds">News that is shown nowhere else in the window.</param>
    public void Show(Action<Action> leave, IEnumerable<Promise> finds)
    {
        _finds.Show<KeptPromise, Promise>([.. finds.Take(MostFinds)], (row, find) => row.Show(find, leave));
        _towns.Show<WaitingTownRow, (CivilizationData People, List<CivilizationBasicTaskSO> Wishes)>(
            [.. _wishes.FindTogether().OrderByDescending(static town => town.Wishes.Count).Take(MostTowns)],
            (row, town) => row.Show(town.People, town.Wishes.Count, leave));
        _idle.Show<IdleMachineRow, IdleWork>(_work.Find() is { } idle ? [idle] : [], (row, idle) => row.Show(idle, leave));
        foreach (var list in (ItemList[])[_finds, _towns, _idle]) list.Object.Active = list.Count > 0;
        Object.Active = _finds.Count + _towns.Count + _idle.Count > 0;
    }
}
