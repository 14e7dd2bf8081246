namespace Quenvell.UI;

/// <summary>A card next to an object that the player has come near. There is one card for all objects of its kinds, and it shows the latest one.</summary>
public abstract class BillboardDiegetic : WidgetComponent, IPointsAtThing
{
    /// <summary>Opacity of a card that covers something important.</summary>
    protected const float Faint = 0.3f;

    [Service] private readonly PlayerOnScreen _player = null!;
    [Service] private readonly HighlightModel _highlight = null!;
    [Service] private readonly PlayerFlight _flight = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly ThingsOnScreen _things = null!;
    [Service] private readonly CardsFarAway _farAway = null!;
    [Service] private readonly PlayerArrowMark _arrow = null!;

    private Pin _pin = null!;
    private GameEntityTypeEnum? _entered;
    private bool _isInTheWay;

    /// <summary>The kinds of objects that the card describes.</summary>
    public GameEntityTypeEnum[] Kind { get; set; } = [];

    /// <summary>Where the described object is on the screen. The card's line leads there.</summary>
    public Box Thing => _pin.Point is { } place ? FindThing(_things, place) : default;

    /// <summary>Where the described object is on the screen, together with everything that belongs to it. The card stands next to this area.</summary>
    public Box Setting => _pin.Point is { } place ? FindSetting(_things, place) : default;

    /// <summary>Whether the card keeps its place next to the object. Its buttons then can't slip away from under the pointer.</summary>
    public virtual bool StaysInPlace => !_flight.IsMoving;

    /// <summary>
    /// Whether the card is only visible while it stays in place. It then returns to that place, and doesn't make way for a player who drifts past.
    /// </summary>
    public virtual bool WaitsForRest => false;

    /// <summary>Whether the card covers the player, while no lesson points at it.</summary>
    public bool HidesPlayer => WouldHidePlayer(Widget.ScreenBox);

    /// <summary>Id of the described object.</summary>
    public string UID { get; private set; } = "";

    /// <summary>Radius of the described object.</summary>
    protected virtual float Radius => 0;

    protected GameEntityTypeEnum ObjectKind { get; private set; }

    [field: Service] protected SignalBus SignalBus { get; } = null!;

    /// <summary>Returns whether the card would cover the player at this place.</summary>
    public bool WouldHidePlayer(in Box box) => !_highlight.IsOn && box.Meets(_player.Body);

    /// <summary>Returns whether the card would cover the player or their storage gauge at this place.</summary>
    public bool WouldHideLoad(in Box box) => box.Meets(_player.BodyAndLoad);

    /// <summary>Returns whether the player would be between the card and its object if the card was at this place.</summary>
    public bool StandsBehindPlayer(in Box box) =>
        !Thing.Contains(_player.Body.Centre) && CardLine.Between(box, Thing, Canvas.ScaleFor(_stage.Screen), _arrow.Area).Crosses(_player.Body);

    /// <summary>The line ends at a player who is on the object, and is hidden if they are in front of it.</summary>
    CardLine IPointsAtThing.LineFrom(in Box sign, float scale) =>
        StandsBehindPlayer(sign) ? default : CardLine.Between(sign, Thing, scale, _arrow.Area).UpTo(_player.Body);

    /// <summary>
    /// Returns whether the card must be hidden because the player is far away or has flown under it. It stays hidden until the player rests, so that it doesn't
    /// flicker.
    /// </summary>
    public bool MakesWay() => (_isInTheWay = _flight.IsMoving && (_isInTheWay || HidesPlayer)) || _farAway.AreHidden;

    protected override void Created()
    {
        _pin = Object.Get<Pin>()!;
        ObjectKind = Kind.FirstOrDefault(); // A lesson may show the card before the player has come near any object.
        Object.Active = false;
        Listen();
    }

    /// <summary>Subscribes to the signals that open the card. By default it opens when the player comes near an object.</summary>
    protected virtual void Listen() => SignalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, Object.Lifetime);

    /// <summary>Returns where the described object is on the screen.</summary>
    protected virtual Box FindThing(ThingsOnScreen things, Vector3 place) => things.BodyOf(place, Radius);

    /// <summary>Returns where the described object is on the screen, together with everything around it that must stay visible.</summary>
    protected virtual Box FindSetting(ThingsOnScreen things, Vector3 place) => FindThing(things, place);

    /// <summary>
    /// Returns the point in the world that the card describes. Null if there is nothing to show for the object, for example because it is a building site.
    /// </summary>
    protected abstract Vector3? FindPlace(string uid);

    protected virtual void OnEnter(string uid) => Show(uid);

    protected virtual void OnExit(string uid)
    {
        // The card may already describe the next object.
        if (uid == UID) Hide();
    }

    protected void Show(string uid)
    {
        var before = ObjectKind;
        ObjectKind = _entered ?? before;
        if (FindPlace(uid) is not { } place)
        {
            ObjectKind = before;
            return;
        }

        UID = uid;
        _pin.Point = place;
        // Deactivating and activating the card makes it show the new object.
        Object.Active = false;
        Object.Active = true;
    }

    protected void Hide() => Object.Active = false;

    /// <summary>Hides the card from a player in flight until they rest.</summary>
    protected void WaitForRest() => _isInTheWay = true;

    protected bool IsOutOfSight(Vector3 place) => _stage.Main is { } camera && !camera.View.Sees(place, 0);

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (!Kind.Contains(signal.GameEntityType)) return;
        if (signal.HasEntered)
        {
            _entered = signal.GameEntityType;
            OnEnter(signal.UID);
            _entered = null;
        }
        else if (signal.GameEntityType == ObjectKind)
        {
            OnExit(signal.UID);
        }
    }
}
