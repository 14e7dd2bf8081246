namespace Quenvell.MemoryGame.UI;

/// <summary>Button that opens the memory game, once the memory floor is built. It can't be pressed in space.</summary>
public sealed class MemoryGameUIButtonController : WidgetComponent<Button>
{
    [Service] private readonly StructureMediator _structures = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        Refresh();
        _signalBus.Subscribe<StructureBuildSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(Refresh, Object.Lifetime);
    }

    private void Refresh()
    {
        Object.Active = _structures.IsStructureBuilt(StructureTypeEnum.MemoryGameStructure);
        Widget.Interactable = _views.CurrentLayerType != LayerTypeEnum.Space;
    }
}
