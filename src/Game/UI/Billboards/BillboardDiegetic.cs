namespace Quenvell.UI;

/// <summary>A card beside the object that the player has come near. There is one for all objects of its kinds, and it goes to the latest of them.</summary>
public abstract class BillboardDiegetic : SceneComponent
{
    /// <summary>How much is to be seen of one that something important is behind.</summary>
    protected const float Faint = 0.3f;

    private Pin _pin = null!;
    private PlayerOnScreen _player = null!;
    private HighlightModel _highlight = null!;
    private PlayerFollowPlanetSystem _follow = null!;
    private Stage _stage = null!;
    private ThingsOnScreen _things = null!;
    private GameEntityTypeEnum? _entered;
    private bool _isInHisWay;

    /// <summary>Of whose objects it tells: one kind or several.</summary>
    public GameEntityTypeEnum[] Kind { get; set; } = [];

    /// <summary>What it tells of, on the picture: a line leads there.</summary>
    public Box Thing => _pin.Point is { } place ? FindThing(_things, place) : default;

    /// <summary>What it tells of with all that belongs to that, on the picture: it stands beside them.</summary>
    public Box Setting => _pin.Point is { } place ? FindSetting(_things, place) : default;

    /// <summary>Once it has found its place, it keeps that beside what it tells of: no button slips away from under a pointer.</summary>
    public virtual bool StaysInPlace => !_follow.IsMoving;

    /// <summary>It is only seen while it stays in place, comes back there, and doesn't step aside for the player's boots when he drifts by.</summary>
    public virtual bool WaitsForRest => false;

    /// <summary>It lies over the player, and no lesson points at it.</summary>
    public bool HidesPlayer => WouldHidePlayer(((Widget)Object).ScreenBox);

    /// <summary>The object that it was opened for.</summary>
    public string UID { get; private set; } = "";

    /// <summary>How large that is.</summary>
    protected virtual float Radius => 0;

    /// <summary>The kind of that object.</summary>
    protected GameEntityTypeEnum ObjectKind { get; private set; }

    protected SignalBus SignalBus { get; private set; } = null!;

    public void Init(
        PlayerOnScreen player, HighlightModel highlight, PlayerFollowPlanetSystem follow, Stage stage, ThingsOnScreen things, SignalBus signalBus) =>
        (_player, _highlight, _follow, _stage, _things, SignalBus) = (player, highlight, follow, stage, things, signalBus);

    /// <summary>Whether it would hide the player if it lay there.</summary>
    public bool WouldHidePlayer(in Box box) => !_highlight.IsOn && box.Meets(_player.Body);

    /// <summary>Its line would lie over him from there.</summary>
    public bool LeadsAcrossPlayer(in Box box) => CardLine.Between(box, Thing, Canvas.ScaleFor(_stage.Screen)).Crosses(_player.Body);

    /// <summary>Whether it should be gone because the player has flown under it. It stays so until he rests, and doesn't flicker beside him.</summary>
    public bool MakesWay() => _isInHisWay = _follow.IsMoving && (_isInHisWay || HidesPlayer);

    protected override void Created()
    {
        _pin = Object.Get<Pin>()!;
        ObjectKind = Kind.FirstOrDefault(); // A lesson may show it before the player has come near anything.
        Object.Active = false;
        Listen();
    }

    /// <summary>Waits for the player to come near.</summary>
    protected virtual void Listen() => SignalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, Object.Lifetime);

    /// <summary>Where that is on the picture.</summary>
    /// <param name="things">Know how to find it there.</param>
    /// <param name="place">Its point of the world.</param>
    protected virtual Box FindThing(ThingsOnScreen things, Vector3 place) => things.BodyOf(place, Radius);

    /// <summary>Where it is with all around it that has to be seen as well.</summary>
    /// <param name="things">Know how to find it there.</param>
    /// <param name="place">Its point of the world.</param>
    protected virtual Box FindSetting(ThingsOnScreen things, Vector3 place) => FindThing(things, place);

    /// <summary>The point of the world that it tells of; null if there is nothing to show for the object, such as a building site.</summary>
    protected abstract Vector3? FindPlace(string uid);

    protected virtual void OnEnter(string uid) => Show(uid);

    protected virtual void OnExit(string uid)
    {
        // The player may be near the next object already.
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

        (UID, _pin.Point) = (uid, place);
        // Off and on again, so that it refreshes for the new object.
        Object.Active = false;
        Object.Active = true;
    }

    protected void Hide() => Object.Active = false;

    protected bool IsOutOfSight(Vector3 place) => _stage.Main is { } camera && !camera.View.Sees(place, 0);

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (!Kind.Contains(signal.GameEntityType)) return;
        if (signal.DetectionActionType == GameEntityProximityDetectionActionTypeEnum.Enter)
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
