namespace Quenvell.UI;

/// <summary>A row with a town whose wishes the player can grant, and a button that leads there.</summary>
public sealed class WaitingTownRow : SceneComponent
{
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Button _goButton = null!;

    private CivilizationManager _civilizations = null!;
    private TownStages _stages = null!;
    private PlanetManager _planets = null!;
    private WayToPlanet _way = null!;
    private CivilizationData? _people;
    private Action<Action>? _leave;

    public void Init(CivilizationManager civilizations, TownStages stages, PlanetManager planets, WayToPlanet way) =>
        (_civilizations, _stages, _planets, _way) = (civilizations, stages, planets, way);

    /// <param name="grantable">Number of wishes that the player can grant.</param>
    /// <param name="leave">Closes the window, then runs the action that it gets.</param>
    public void Show(CivilizationData people, int grantable, Action<Action> leave)
    {
        (_people, _leave) = (people, leave);
        _name.Text = $"{_stages.StageOf(people).Name} of the {_civilizations.NameOf(people)}";
        var grown = _stages.TellGrown(people, grantable);
        var wishes = (grantable > 1 ? $"{grantable} wishes" : "a wish") + " that you can grant" + (grown.Length > 0 ? $", enough for {grown}" : "");
        _note.Text = _planets.GetDataFromSave(people.UID) is { } planet ? $"{_planets.GetFullName(planet)}: {wishes}" : wishes;
    }

    protected override void Created() => _goButton.Clicked += () => _leave!(() =>
    {
        if (_planets.GetDataFromSave(_people!.UID) is { } planet) _way.Visit(planet);
    });
}
