namespace Quenvell.UI;

/// <summary>Goes with a planet and says its name, what it is, what it brings, and how it is getting on. A press lets the player fly there.</summary>
public sealed class PlanetDiegeticController : SceneComponent
{
    [Content] private readonly Button _flyButton = null!;
    [Content] private readonly Label _nameText = null!;
    [Content] private readonly Label _typeText = null!;
    [Content] private readonly Widget _state = null!;
    [Content] private readonly Label _stateText = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly ItemList _yield = null!;
    [Content] private readonly Widget _order = null!;

    private PlanetManager _planets = null!;
    private PlanetMediator _places = null!;
    private PlayerFollowPlanetSystem _follow = null!;
    private ResourcesMediator _wallet = null!;
    private TimeManager _timers = null!;
    private CivilizationManager _civilizations = null!;
    private TownWishes _wishes = null!;
    private GuidedWay _way = null!;
    private CameraModel _camera = null!;
    private PlanetData? _planet;
    private bool _isWaiting;

    public void Init(
        PlanetManager planets, PlanetMediator places, PlayerFollowPlanetSystem follow, ResourcesMediator wallet, TimeManager timers,
        CivilizationManager civilizations, TownWishes wishes, GuidedWay way, CameraModel camera)
    {
        (_planets, _places, _follow, _wallet, _timers) = (planets, places, follow, wallet, timers);
        (_civilizations, _wishes, _way, _camera) = (civilizations, wishes, way, camera);
    }

    public void Show(PlanetData planet)
    {
        _planet = planet;
        var isSlot = planet.CurrentPlanetState == PlanetStateEnum.Configuration;
        (_nameText.Text, _typeText.Text) = isSlot ? ("Free orbit", "") : (_planets.GetFullName(planet), _planets.GetTitle(planet));
        _typeText.Active = _state.Active = !isSlot;
        _yield.Show<ResourceIcon, ResourceTypeEnum>(
            [.. _planets.GetCategory(planet)?.ResourcesProduction.Keys ?? Enumerable.Empty<ResourceTypeEnum>()],
            static (icon, resource) => icon.Resource = resource);
        ShowState(isWaiting: false);
        _timeText.Object.Active = planet.CurrentPlanetState == PlanetStateEnum.Build;
        _timeText.Show(planet.UID, CompletedActionTypeEnum.PlanetBuild);
    }

    protected override void Created() => _flyButton.Clicked += Fly;

    /// <summary>Below the planet, as seen from above. Near it the billboard says the same, and over a free orbit the signpost that leads there.</summary>
    protected override void Updated()
    {
        if (_planet is null) return;
        _order.Active = _civilizations.GetDataFromSave(_planet.UID) is { } settlers && _wishes.CanGrant(settlers);
        if (IsWaiting(_planet) != _isWaiting) ShowState(!_isWaiting);
        var isNamed = _planet.UID == _follow.PlanetUID
            || (_planet.CurrentPlanetState == PlanetStateEnum.Configuration && _way.IsSigned && _way.Goal?.Planet == _planet);
        var place = isNamed ? null : _places.GetCurrentPlanetPosition(_planet.UID);
        Object.Get<ClearOfHud>()!.Subject = place;
        Object.Get<Pin>()!.Point = place - new Vector3(1, 0, 1) * (_planets.GetCategory(_planet)?.Radius ?? PlanetsView.SlotRadius);
    }

    private void Fly()
    {
        if (_planet is not null && _places.GetCurrentPlanetPosition(_planet.UID) is { } place) _camera.InvokeFly(place);
    }

    private bool IsWaiting(PlanetData planet) => planet.CurrentPlanetState == PlanetStateEnum.Production
        && _timers.GetTimeDataByGUIDAndCompletedActionType(planet.UID, _planets.CycleTimer) is null;

    private void ShowState(bool isWaiting)
    {
        _isWaiting = isWaiting;
        var cost = isWaiting ? _planets.GetCycles().FirstOrDefault(cycle => cycle.UID == _planet!.UID)?.Cost : null;
        _stateText.Text = $"State: <color=green>{(cost is null ? _planet!.CurrentPlanetState : ProducerTexts.TellWaiting(cost, _wallet))}</color>";
    }
}
