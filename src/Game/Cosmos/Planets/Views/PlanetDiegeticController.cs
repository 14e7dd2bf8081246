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
    [Content] private readonly Widget _lineUp = null!;
    [Content] private readonly Widget _lineDown = null!;

    private PlanetManager _planets = null!;
    private PlanetMediator _places = null!;
    private PlayerFollowPlanetSystem _follow = null!;
    private ResourcesMediator _wallet = null!;
    private TimeManager _timers = null!;
    private CivilizationManager _civilizations = null!;
    private TownWishes _wishes = null!;
    private GuidedWay _way = null!;
    private CameraModel _camera = null!;
    private SignRoom _room = null!;
    private ThingsOnScreen _things = null!;
    private Stage _stage = null!;
    private PlanetData? _planet;
    private bool _isWaiting;

    public void Init(
        PlanetManager planets, PlanetMediator places, PlayerFollowPlanetSystem follow, ResourcesMediator wallet, TimeManager timers,
        CivilizationManager civilizations, TownWishes wishes, GuidedWay way, CameraModel camera, SignRoom room,
        ThingsOnScreen things, Stage stage)
    {
        (_planets, _places, _follow, _wallet, _timers) = (planets, places, follow, wallet, timers);
        (_civilizations, _wishes, _way, _camera) = (civilizations, wishes, way, camera);
        (_room, _things, _stage) = (room, things, stage);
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

    /// <summary>Stands below its planet, or above it where it hides less there.</summary>
    /// <param name="taken">By labels that go before it. Its own place comes to them.</param>
    /// <param name="worlds">All planets: on another one it would be taken for the name of that.</param>
    internal void MakeRoom(List<Box> taken, List<Box> worlds)
    {
        if (Object.Get<Pin>() is not { Point: { } foot } pin || _planet is null || _stage.Main is not { } camera) return;
        if (_places.GetCurrentPlanetPosition(_planet.UID) is not { } place) return;
        var (label, point, scale) = ((Widget)Object, camera.View.ToScreen(foot), Canvas.ScaleFor(_stage.Screen));
        var size = label.Area.Size * scale;
        var below = new Box(point - new Vector2(size.X / 2, 0), size);
        var above = below with { Y = _things.BodyOf(place, RadiusIn(camera.View)).Y - size.Y };
        var (here, there) = _lineDown.Active ? (above, below) : (below, above);
        if (Hidden(there) < Hidden(here))
        {
            (_lineUp.Active, _lineDown.Active, here) = (_lineDown.Active, _lineUp.Active, there);
            label.Alpha = 0; // It comes up anew there.
        }

        pin.Aside = new Vector2(0, (here.Y - below.Y) / scale);
        Object.Get<ClearOfHud>()!.IsUnderOther = WayAround.IsTaken(taken, here);
        taken.Add(here);

        int Hidden(in Box box) =>
            !_room.IsFree(box, SignRank.Name) || WayAround.IsTaken(taken, box) ? 2
            : WayAround.IsTaken(worlds, box.Inset(1)) ? 1
            : 0;
    }

    protected override void Created() => _flyButton.Clicked += Fly;

    /// <summary>At the planet, as seen from above. Near it the billboard says the same, and over a free orbit the signpost that leads there.</summary>
    protected override void Updated()
    {
        if (_planet is null) return;
        _order.Active = _civilizations.GetDataFromSave(_planet.UID) is { } settlers && _wishes.CanGrant(settlers);
        if (IsWaiting(_planet) != _isWaiting) ShowState(!_isWaiting);
        var isNamed = _planet.UID == _follow.PlanetUID
            || (_planet.CurrentPlanetState == PlanetStateEnum.Configuration && _way.IsSigned && _way.Goal?.Planet == _planet);
        var place = isNamed ? null : _places.GetCurrentPlanetPosition(_planet.UID);
        Object.Get<ClearOfHud>()!.Subject = place;
        Object.Get<Pin>()!.Point = _stage.Main is { } camera ? place - new Vector3(1, 0, 1) * RadiusIn(camera.View) : null;
    }

    private float RadiusIn(in CameraView view) =>
        _planet is not null && _planets.GetCategory(_planet) is { } category ? category.Radius * PlanetsView.EnlargementIn(view) : PlanetsView.SlotRadius;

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
