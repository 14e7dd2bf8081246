namespace Quenvell.UI;

/// <summary>Label that moves with a planet and shows its name, its type and its state.</summary>
public sealed class PlanetDiegeticController : SceneComponent
{
    /// <summary>Distance of the label below the middle of its planet, in radii of the planet.</summary>
    private const float Below = 1.5f;

    [Content] private readonly Label _nameText = null!;
    [Content] private readonly Label _typeText = null!;
    [Content] private readonly Widget _state = null!;
    [Content] private readonly Label _stateText = null!;
    [Content] private readonly TimerText _timeText = null!;

    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly PlanetMediator _places = null!;

    private PlanetData? _planet;

    public void Show(PlanetData planet)
    {
        _planet = planet;
        _nameText.Text = planet.IsSlot ? "Free orbit" : _planets.GetFullName(planet);
        _typeText.Text = planet.IsSlot ? "" : _planets.GetTitle(planet);
        _typeText.Active = _state.Active = !planet.IsSlot;
        _stateText.Text = $"State: <color=green>{planet.CurrentPlanetState}</color>";
        _timeText.Object.Active = planet.CurrentPlanetState == PlanetStateEnum.Build;
        _timeText.Show(planet.UID, CompletedActionTypeEnum.PlanetBuild);
        Updated();
    }

    protected override void Updated()
    {
        if (_planet is null) return;
        var radius = _places.GetCategory(_planet)?.Radius ?? PlanetsView.SlotRadius;
        Object.Get<Pin>()!.Point = _places.GetCurrentPlanetPosition(_planet.UID) + StructurePlace.Before(Below * radius);
    }
}
