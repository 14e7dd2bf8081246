/*
 * Take stores the place of a building, or of its site if no building is found. Fly then moves the
 * camera there, at once within the same layer, otherwise when WormholeAnimationEndSignal arrives.
 */
namespace Quenvell.Game;

/// <summary>Takes the player to a machine or another building, through the wormhole if it stands in another layer.</summary>
public sealed class WayToMachine(StructurePlaces places, GameECSViewsManager views, CameraModel camera, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private MissionPlace? _goal;

    public void Initialize() => signalBus.Subscribe<WormholeAnimationEndSignal>(Fly, lifetime);

    public void Take(BlueprintMachine machine) => Take(machine.Structure);

    public void Take(StructureTypeEnum building)
    {
        _goal = places.FindBuilding(building) ?? places.FindSite(building);
        if (_goal is { Layer: var layer } && layer != views.CurrentLayerType)
            signalBus.Fire(new WormholeSignal { LayerToSwitch = layer, IsNextLayer = layer > views.CurrentLayerType });
        else Fly();
    }

    private void Fly()
    {
        // The animation end signal also comes without a goal, or in another layer; then nothing
        // flies. Clearing the goal keeps later wormholes from using it.
        if (_goal is { } goal && goal.Layer == views.CurrentLayerType) camera.InvokeFly(goal.Position);
        _goal = null;
    }
}
