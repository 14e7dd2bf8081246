namespace Quenvell.UI;

/// <summary>Goes with a planet and says its name, what it is, and how it is getting on.</summary>
public sealed class PlanetDiegeticController : SceneComponent
{
    [Content] private readonly Label _nameText = null!;
    [Content] private readonly Label _typeText = null!;
    [Content] private readonly Label _stateText = null!;
    [Content] private readonly TimerText _timeText = null!;

    private PlanetManager _planets = null!;
    private PlanetMediator _places = null!;
    private PlanetData? _planet;

    public void Init(PlanetManager planets, PlanetMediator places) => (_planets, _places) = (planets, places);

    public void Show(PlanetData planet)
    {
        _planet = planet;
        (_nameText.Text, _typeText.Text) = (_planets.GetFullName(planet), _planets.GetTitle(planet));
        _stateText.Text = $"State: <color=green>{planet.CurrentPlanetState}</color>";
        _timeText.Object.Active = planet.CurrentPlanetState == PlanetStateEnum.Build;
        _timeText.Show(planet.UID, CompletedActionTypeEnum.PlanetBuild);
    }

    /// <summary>Below the planet, as seen from above.</summary>
    protected override void Updated()
    {
        var radius = _planet is null ? 0 : _planets.GetCategory(_planet)?.Radius ?? 0;
        Object.Get<Pin>()!.Point = _planet is not null && _places.GetCurrentPlanetPosition(_planet.UID) is { } place ? place - new Vector3(1, 0, 1) * radius : null;
    }
}
