namespace Quenvell.Game;

/// <summary>
/// Takes the player to a building or another place, through the wormhole if it is in another layer. On the arrival at a machine that they have used before, its
/// window opens. Remembers what they want from the machine until they go elsewhere.
/// </summary>
public sealed class WayToPlace(
    StructurePlaces places, GameECSViewsManager views, PlayerFreedom freedom, CameraModel camera, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    private MissionPlace? _goal;
    private BlueprintMachine? _machine;

    /// <summary>
    /// The product that the player wants from the machine, and how much of it they need, or 0 for any amount. The reason is what they were told before they
    /// set out, or empty.
    /// </summary>
    public (ResourceTypeEnum Resource, int Missing, string Reason)? Order { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<WormholeAnimationEndSignal>(Fly, lifetime);
        signalBus.Subscribe<WormholeSignal>(Forget, lifetime);
        signalBus.Subscribe<MachineFinishedSignal>(OnFinished, lifetime);
        signalBus.Subscribe<CameraPositionFinishSignal>(OnArrived, lifetime);
        camera.FlyPerformed += _ => Forget();
        camera.Steered += () => _machine = null;
    }

    /// <summary>Repeats why the player has set out for this product, so that a window says the same as the place they come from. Otherwise empty.</summary>
    public string TellReason(ResourceTypeEnum product) => Order is { } order && order.Resource == product ? order.Reason : "";

    public void Take(BlueprintMachine machine, ResourceTypeEnum product, int missing = 0, string reason = "")
    {
        Take(machine.Structure);
        _machine = machine;
        Order = (product, missing, reason);
    }

    public void Take(StructureTypeEnum building) => Take(places.FindBuilding(building) ?? places.FindSite(building));

    /// <summary>Takes the player to any place in the world, through other layers if necessary.</summary>
    public void Take(MissionPlace? place)
    {
        Forget();
        _goal = place;
        if (_goal is { Layer: var layer } && layer != views.CurrentLayerType)
            signalBus.Fire(WormholeSignal.Between(views.CurrentLayerType, layer));
        else Fly();
    }

    private void Fly()
    {
        var (machine, order) = (_machine, Order); // Flying resets both.
        if (_goal is { } goal && goal.Layer == views.CurrentLayerType) camera.InvokeFly(goal.Rest ?? goal.Position);
        (_machine, Order) = (machine, order);
        _goal = null;
    }

    private void Forget() => (_machine, Order) = (null, null);

    private void OnArrived()
    {
        if (_machine is not { } machine || _goal is not null) return;
        _machine = null;
        var isKnown = machine is { IsFree: true, LastBlueprint: not BlueprintTypeEnum.None };
        if (isKnown && freedom.IsUnled) machine.OpenWindow();
    }

    private void OnFinished(MachineFinishedSignal signal)
    {
        if (signal.Blueprint.MainProduct == Order?.Resource) Order = null;
    }
}
