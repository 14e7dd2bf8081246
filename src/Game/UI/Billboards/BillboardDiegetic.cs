namespace Quenvell.UI;

/// <summary>A panel over the object that the player has come near. There is one for all objects of a kind, and it goes to the latest of them.</summary>
public abstract class BillboardDiegetic : SceneComponent
{
    private Pin _pin = null!;

    /// <summary>Whose objects it stands over.</summary>
    public GameEntityTypeEnum Kind { get; set; }

    /// <summary>The object that it was opened for.</summary>
    protected string UID { get; private set; } = "";

    protected SignalBus SignalBus { get; private set; } = null!;

    public void Init(SignalBus signalBus) => SignalBus = signalBus;

    protected override void Created()
    {
        _pin = Object.Get<Pin>()!;
        Object.Active = false;
        SignalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, Object.Lifetime);
    }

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
        if (FindPlace(uid) is not { } place) return;
        (UID, _pin.Point) = (uid, place);
        // Once more, so that it shows what belongs to this object.
        Object.Active = false;
        Object.Active = true;
    }

    protected void Hide() => Object.Active = false;

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType != Kind) return;
        if (signal.DetectionActionType == GameEntityProximityDetectionActionTypeEnum.Enter) OnEnter(signal.UID);
        else OnExit(signal.UID);
    }
}
