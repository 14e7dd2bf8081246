namespace Quenvell.MemoryGame.UI;

/// <summary>Button that leads to the memory floor once it is built. It is disabled in space.</summary>
public sealed class MemoryGameUIButtonController : WidgetComponent<Button>
{
    private StructureMediator _structures = null!;
    private GameECSViewsManager _views = null!;
    private WayToMachine _way = null!;
    private SignalBus _signalBus = null!;

    public void Init(StructureMediator structures, GameECSViewsManager views, WayToMachine way, SignalBus signalBus) =>
        (_structures, _views, _way, _signalBus) = (structures, views, way, signalBus);

    protected override void Created()
    {
        var refusal = Object.Get<Refusal>()!;
        refusal.Reason = "The memory floor is in the Atom scale";
        refusal.Way = () => _way.Take(StructureTypeEnum.MemoryGameStructure);
        Refresh();
        _signalBus.Subscribe<StructureBuildSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<WormholeAnimationEndSignal>(Refresh, Object.Lifetime);
    }

    private void Refresh()
    {
        Object.Active = _structures.IsStructureBuilt(StructureTypeEnum.MemoryGameStructure);
        Widget.Interactable = _views.CurrentLayerType != LayerTypeEnum.Space;
    }
}
