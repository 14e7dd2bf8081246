namespace Quenvell.UI;

/// <summary>Goes with a planet and says its name, what it is, and how it is getting on.</summary>
public sealed class PlanetDiegeticController : SceneComponent
{
    [Content] private readonly Label _nameText = null!;
    [Content] private readonly Label _typeText = null!;
    [Content] private readonly Widget _state = null!;
    [Content] private readonly Label _stateText = null!;
    [Content] private readonly TimerText _timeText = null!;

    private PlanetManager _planets = null!;
    private PlanetMediator _places = null!;
    private PlayerFollowPlanetSystem _follow = null!;
    private PlanetData? _planet;

    public void Init(PlanetManager planets, PlanetMediator places, PlayerFollowPlanetSystem follow) => (_planets, _places, _follow) = (planets, places, follow);

    public void Show(PlanetData planet)
    {
        _planet = planet;
        var isSlot = planet.CurrentPlanetState == PlanetStateEnum.Configuration;
        (_nameText.Text, _typeText.Text) = isSlot ? ("Free orbit", "") : (_planets.GetFullName(planet), _planets.GetTitle(planet));
        _typeText.Active = _state.Active = !isSlot;
        _stateText.Text = $"State: <color=green>{planet.CurrentPlanetState}</color>";
        _timeText.Object.Active = planet.CurrentPlanetState == PlanetStateEnum.Build;
        _timeText.Show(planet.UID, CompletedActionTypeEnum.PlanetBuild);
    }

    /// <summary>Below the planet, as seen from above. Near it the billboard says the same.</summary>
    protected override void Updated()
    {
        if (_planet is null) return;
        var place = _planet.UID == _follow.PlanetUID ? null : _places.GetCurrentPlanetPosition(_planet.UID);
        Object.Get<Pin>()!.Point = place - new Vector3(1, 0, 1) * (_planets.GetCategory(_planet)?.Radius ?? PlanetsView.SlotRadius);
    }
}
