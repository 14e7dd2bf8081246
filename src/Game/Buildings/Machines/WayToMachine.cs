namespace Quenvell.Game;

/// <summary>
/// Takes the player to a machine or another building, through the wormhole if it stands in another layer, and knows what he comes for until he goes elsewhere.
/// </summary>
public sealed class WayToMachine(StructurePlaces places, GameECSViewsManager views, CameraModel camera, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private MissionPlace? _goal;

    /// <summary>What the machine shall make or find out, and how much of it; 0 if any amount will do.</summary>
    public (ResourceTypeEnum Resource, int Missing)? Order { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<WormholeAnimationEndSignal>(Fly, lifetime);
        signalBus.Subscribe<WormholeSignal>(() => Order = null, lifetime);
        signalBus.Subscribe<MachineFinishedSignal>(OnFinished, lifetime);
        camera.FlyPerformed += _ => Order = null;
    }

    public void Take(BlueprintMachine machine, ResourceTypeEnum product, int missing = 0)
    {
        Take(machine.Structure);
        Order = (product, missing);
    }

    public void Take(StructureTypeEnum building)
    {
        _goal = places.FindBuilding(building);
        if (_goal is { Layer: var layer } && layer != views.CurrentLayerType)
            signalBus.Fire(new WormholeSignal { LayerToSwitch = layer, IsNextLayer = layer > views.CurrentLayerType });
        else Fly();
    }

    private void Fly()
    {
        var order = Order; // It is what this flight is for.
        if (_goal is { } goal && goal.Layer == views.CurrentLayerType) camera.InvokeFly(goal.Position);
        (_goal, Order) = (null, order);
    }

    private void OnFinished(MachineFinishedSignal signal)
    {
        if (signal.Blueprint.MainProduct == Order?.Resource) Order = null;
    }
}
