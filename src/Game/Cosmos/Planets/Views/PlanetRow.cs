namespace Quenvell.UI;

/// <summary>A row with a planet that is being built, and a button that leads there.</summary>
public sealed class PlanetRow : SceneComponent
{
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Button _goButton = null!;

    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly TimeManager _timers = null!;
    [Service] private readonly WayToPlanet _way = null!;

    private PlanetData? _planet;
    private Action<Action>? _leave;

    /// <param name="leave">Closes the window, then runs the action that it gets.</param>
    public void Show(PlanetData planet, Action<Action> leave)
    {
        (_planet, _leave) = (planet, leave);
        _name.Text = $"{_planets.GetFullName(planet)}, {_planets.GetTitle(planet)}";
        Updated();
    }

    protected override void Created() => _goButton.Clicked += () => _leave!(() => _way.Take(_planet!));

    protected override void Updated()
    {
        if (_planet is { UID: var uid }) _note.Text = $"Ready in {TimeUtils.ToLength(_timers.SecondsLeft(uid, CompletedActionTypeEnum.PlanetBuild))}";
    }
}
