namespace Quenvell.UI;

/// <summary>A panel over the object that the player has come near. There is one for all objects of its kinds, and it goes to the latest of them.</summary>
public abstract class BillboardDiegetic : SceneComponent
{
    /// <summary>How much is to be seen of one that something important is behind.</summary>
    protected const float Faint = 0.3f;

    private Pin _pin = null!;
    private PlayerOnScreen _player = null!;
    private HighlightModel _highlight = null!;
    private PlayerFollowPlanetSystem _follow = null!;
    private Stage _stage = null!;
    private GameEntityTypeEnum? _entered;
    private bool _isInHisWay;

    /// <summary>Whose objects it stands over: one kind or several.</summary>
    public GameEntityTypeEnum[] Kind { get; set; } = [];

    /// <summary>Of what it stands over, if that is worth seeing: it stands beside it then.</summary>
    public virtual float RadiusInSight => 0;

    /// <summary>How far to either side of what it stands over the player may turn up by himself: it leaves room for him on both.</summary>
    public virtual float PlayerBeside => 0;

    /// <summary>Once it has found its place, it keeps that beside what it stands over: no button slips away from under a pointer.</summary>
    public virtual bool StaysInPlace => !_follow.IsMoving;

    /// <summary>It is only seen while it stays in place, comes back there, and doesn't step aside for the player's boots when he drifts by.</summary>
    public virtual bool WaitsForRest => false;

    /// <summary>It lies over the player, and no lesson points at it.</summary>
    public bool HidesPlayer => !_highlight.IsOn && ((Widget)Object).ScreenBox.Meets(_player.Body);

    /// <summary>The object that it was opened for.</summary>
    public string UID { get; private set; } = "";

    /// <summary>The kind of that object.</summary>
    protected GameEntityTypeEnum ObjectKind { get; private set; }

    protected SignalBus SignalBus { get; private set; } = null!;

    public void Init(PlayerOnScreen player, HighlightModel highlight, PlayerFollowPlanetSystem follow, Stage stage, SignalBus signalBus) =>
        (_player, _highlight, _follow, _stage, SignalBus) = (player, highlight, follow, stage, signalBus);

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

    /// <summary>The point of the world that it stands over; null if there is nothing to show for the object, such as a building site.</summary>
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

    /// <summary>Goes where the object wants it now, for one that something is built on meanwhile.</summary>
    protected void Follow()
    {
        if (FindPlace(UID) is { } place) _pin.Point = place;
    }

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
