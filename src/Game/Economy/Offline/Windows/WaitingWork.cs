namespace Quenvell.UI;

/// <summary>Towns that wish for what the player has, and machines without work, each with the way there.</summary>
public sealed class WaitingWork : SceneComponent
{
    private const int MostTowns = 2;

    [Content] private readonly ItemList _towns = null!;
    [Content] private readonly ItemList _idle = null!;

    private CivilizationManager _civilizations = null!;
    private Machines _machines = null!;
    private WantedProduct _wanted = null!;

    public void Init(CivilizationManager civilizations, Machines machines, WantedProduct wanted) =>
        (_civilizations, _machines, _wanted) = (civilizations, machines, wanted);

    /// <param name="leave">Closes the window before the player is taken to one of them.</param>
    /// <param name="shown">The town on this planet has a place of its own.</param>
    public void Show(Action leave, PlanetData? shown = null)
    {
        _towns.Show<WaitingTownRow, CivilizationData>(
            [
                .. _civilizations.GetDataFromSave().Where(town => town.UID != shown?.UID && _civilizations.AwaitsDelivery(town))
                    .OrderByDescending(_civilizations.CountGrantable).Take(MostTowns),
            ],
            (row, people) => row.Show(people, leave));
        _idle.Show<IdleMachineRow, (BlueprintMachine, BlueprintSO)>(
            [.. _machines.FindIdle(_wanted.Find()?.Resource ?? default)], (row, idle) => row.Show(idle, leave));
        (_towns.Object.Active, _idle.Object.Active) = (_towns.Count > 0, _idle.Count > 0);
        Object.Active = _towns.Count + _idle.Count > 0;
    }
}
