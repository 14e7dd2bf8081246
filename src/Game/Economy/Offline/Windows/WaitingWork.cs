namespace Quenvell.UI;

/// <summary>Towns that wish for what the player has, and a machine that could be of use, each with the way there.</summary>
public sealed class WaitingWork : SceneComponent
{
    private const int MostTowns = 2;

    [Content] private readonly ItemList _towns = null!;
    [Content] private readonly ItemList _idle = null!;

    private CivilizationManager _civilizations = null!;
    private UsefulWork _work = null!;

    public void Init(CivilizationManager civilizations, UsefulWork work) => (_civilizations, _work) = (civilizations, work);

    /// <param name="leave">Closes the window, then sets out to one of them.</param>
    /// <param name="shown">The town on this planet has a place of its own.</param>
    public void Show(Action<Action> leave, PlanetData? shown = null)
    {
        _towns.Show<WaitingTownRow, CivilizationData>(
            [
                .. _civilizations.GetDataFromSave().Where(town => town.UID != shown?.UID && _civilizations.AwaitsDelivery(town))
                    .OrderByDescending(_civilizations.CountGrantable).Take(MostTowns),
            ],
            (row, people) => row.Show(people, leave));
        _idle.Show<IdleMachineRow, IdleWork>(_work.Find() is { } idle ? [idle] : [], (row, idle) => row.Show(idle, leave));
        (_towns.Object.Active, _idle.Object.Active) = (_towns.Count > 0, _idle.Count > 0);
        Object.Active = _towns.Count + _idle.Count > 0;
    }
}
