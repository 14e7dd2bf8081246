namespace Quenvell.UI;

/// <summary>A card above an object that the player has come near. There is one card for all objects of its kinds, and it shows the latest one.</summary>
public abstract class BillboardDiegetic : WidgetComponent
{
    private Pin _pin = null!;
    private GameEntityTypeEnum? _entered;

    /// <summary>The kinds of objects that the card describes.</summary>
    public GameEntityTypeEnum[] Kind { get; set; } = [];

    /// <summary>Id of the described object.</summary>
    public string UID { get; private set; } = "";

    protected GameEntityTypeEnum ObjectKind { get; private set; }

    [field: Service] protected SignalBus SignalBus { get; } = null!;

    protected override void Created()
    {
        _pin = Object.Get<Pin>()!;
        ObjectKind = Kind.FirstOrDefault(); // A lesson may show the card before the player has come near any object.
        Object.Active = false;
        Listen();
    }

    /// <summary>Puts the card in front of the others.</summary>
    public void ComeForward() => Object.Parent?.Add(Object);

    /// <summary>Subscribes to the signals that open the card. By default it opens when the player comes near an object.</summary>
    protected virtual void Listen() => SignalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, Object.Lifetime);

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
        ComeForward();
        Object.Active = true;
    }

    protected void Hide() => Object.Active = false;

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
