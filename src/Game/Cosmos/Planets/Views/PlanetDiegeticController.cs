namespace Quenvell.UI;

/// <summary>Label that moves with a planet and shows its name, type, products and state. A press on it lets the player fly there.</summary>
public sealed class PlanetDiegeticController : WidgetComponent
{
    /// <summary>Other things that cover the label for a shorter time only pass it.</summary>
    private const double SecondsToPass = 1.5;

    /// <summary>Seconds after which a new side should still be free, although the planet moves on.</summary>
    private static readonly float[] Later = [4, 8, 16, 32];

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
    private WayToPlanet _toPlanet = null!;
    private ThingsOnScreen _things = null!;
    private OpenBillboards _billboards = null!;
    private Stage _stage = null!;
    private GameTime _time = null!;
    private PlanetData? _planet;
    private Side _side;
    private double _fitsUntil; // When the label last fitted on its side.
    private Vector2? _middle; // Where the planet was on the screen in the last frame, or null if the label was hidden.
    private bool _isWaiting;

    private enum Side
    {
        Below,
        Above,
        Right,
        Left,
    }

    public void Init(
        PlanetManager planets, PlanetMediator places, PlayerFollowPlanetSystem follow, ResourcesMediator wallet, TimeManager timers,
        CivilizationManager civilizations, TownWishes wishes, GuidedWay way, WayToPlanet toPlanet, ThingsOnScreen things, OpenBillboards billboards,
        Stage stage, GameTime time)
    {
        (_planets, _places, _follow, _wallet, _timers) = (planets, places, follow, wallet, timers);
        (_civilizations, _wishes, _way, _toPlanet) = (civilizations, wishes, way, toPlanet);
        (_things, _billboards, _stage, _time) = (things, billboards, stage, time);
    }

    public void Show(PlanetData planet)
    {
        _planet = planet;
        (_nameText.Text, _typeText.Text) = planet.IsSlot ? ("Free orbit", "") : (_planets.GetFullName(planet), _planets.GetTitle(planet));
        _typeText.Active = _state.Active = !planet.IsSlot;
        _yield.Show<ResourceIcon, ResourceTypeEnum>(
            [.. _planets.GetCategory(planet)?.ResourcesProduction.Keys ?? Enumerable.Empty<ResourceTypeEnum>()],
            static (icon, resource) => icon.Resource = resource);
        ShowState(isWaiting: false);
        _timeText.Object.Active = planet.CurrentPlanetState == PlanetStateEnum.Build;
        _timeText.Show(planet.UID, CompletedActionTypeEnum.PlanetBuild);
    }

    /// <summary>
    /// Moves the label to another side of the planet if it would be hidden otherwise, and chooses the side that stays free the longest. While something only
    /// passes, the label keeps its side, so that the player finds it again.
    /// </summary>
    /// <param name="taken">Areas of the labels that were placed before. The area of this label is added.</param>
    /// <param name="worlds">Areas of all planets. A label that lies on another planet would seem to belong to that one.</param>
    internal void MakeRoom(List<Box> taken, List<Box> worlds)
    {
        var (pin, clear) = (Object.Get<Pin>()!, Object.Get<ClearOfHud>()!);
        var before = _middle;
        _middle = null;
        if (_planet is null || pin.Point is not { } foot || clear.Subject is not { } place || _stage.Main is not { } camera) return;
        var label = Widget;
        var scale = Canvas.ScaleFor(_stage.Screen);
        var body = _things.BodyOf(_planet, place, RadiusIn(camera.View));
        var size = _flyButton.Area.Size * scale;
        var line = new Vector2(0, _lineUp.Height * scale);
        var below = new Box(camera.View.ToScreen(foot) - new Vector2(size.X / 2, 0), size + line);
        var speed = before is { } last && _time.Delta > 0 ? (body.Centre - last) / _time.Delta : default;
        _middle = body.Centre;
        if (!IsHiddenAt(_side, inSeconds: 0)) _fitsUntil = _time.Elapsed;
        var mustMove = _time.Elapsed - _fitsUntil > SecondsToPass;
        var best = _side;
        for (var side = Side.Below; side <= Side.Left && mustMove; side++)
            if (!IsHiddenAt(side, inSeconds: 0) && (best == _side || CountHidden(side) < CountHidden(best))) best = side;

        if (best != _side)
        {
            _side = best;
            label.Alpha = 0; // The label fades in on its new side.
        }

        (_lineUp.Active, _lineDown.Active) = (_side == Side.Below, _side == Side.Above);
        var here = At(_side);
        pin.Aside = (here.Position - below.Position) / scale;
        clear.IsUnderOther = IsOnOther(here);
        taken.Add(here);

        Box At(Side side) => side switch
        {
            Side.Above => below with { Y = body.Y - below.Height },
            Side.Right => new Box(new Vector2(body.Right, body.Centre.Y - size.Y / 2), size),
            Side.Left => new Box(new Vector2(body.X - size.X, body.Centre.Y - size.Y / 2), size),
            _ => below,
        };

        int CountHidden(Side side)
        {
            var count = 0;
            foreach (var seconds in Later) if (IsHiddenAt(side, seconds)) count++;
            return count;
        }

        bool IsHiddenAt(Side side, float inSeconds)
        {
            var box = At(side).Moved(speed.X * inSeconds, speed.Y * inSeconds);
            return clear.IsHiddenAt(box) || IsOnOther(box);
        }

        bool IsOnOther(in Box box) => WayAround.IsTaken(taken, box) || WayAround.IsTaken(worlds, box.Inset(1));
    }

    protected override void Created() => _flyButton.Clicked += Fly;

    /// <summary>Places the label below its planet. It is hidden where the billboard shows the same, and on a free orbit to which the signpost leads.</summary>
    protected override void Updated()
    {
        if (_planet is null) return;
        _order.Active = _civilizations.GetDataFromSave(_planet.UID) is { } settlers && _wishes.CanGrant(settlers);
        if (IsWaiting(_planet) != _isWaiting) ShowState(!_isWaiting);
        var isNamed = _planet.UID == _follow.PlanetUID
            || (_planet.IsSlot && _way.IsSigned && _way.Goal?.Planet == _planet);
        var place = isNamed ? null : _places.GetCurrentPlanetPosition(_planet.UID);
        if (place is { } there && _billboards.IsAnyAbout(there, PlanetsView.SlotRadius)) place = null;
        Object.Get<ClearOfHud>()!.Subject = place;
        Object.Get<Pin>()!.Point = _stage.Main is { } camera ? place - new Vector3(1, 0, 1) * RadiusIn(camera.View) : null;
    }

    private float RadiusIn(in CameraView view) =>
        _planet is not null && _planets.GetCategory(_planet) is { } category ? category.Radius * PlanetsView.EnlargementIn(view) : PlanetsView.SlotRadius;

    private void Fly()
    {
        if (_planet is not null) _toPlanet.Take(_planet);
    }

    private bool IsWaiting(PlanetData planet) => planet.CurrentPlanetState == PlanetStateEnum.Production
        && !_timers.HasTimer(planet.UID, _planets.CycleTimer);

    private void ShowState(bool isWaiting)
    {
        _isWaiting = isWaiting;
        var cost = isWaiting ? _planets.GetCycles().FirstOrDefault(cycle => cycle.UID == _planet!.UID)?.Cost : null;
        _stateText.Text = $"State: <color=green>{(cost is null ? _planet!.CurrentPlanetState : ProducerTexts.TellWaiting(cost, _wallet))}</color>";
    }
}
