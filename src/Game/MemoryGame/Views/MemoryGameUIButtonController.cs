namespace Quenvell.MemoryGame.UI;

/// <summary>Button that opens the memory game from anywhere, once the memory floor is built.</summary>
public sealed class MemoryGameUIButtonController : SceneComponent
{
    [Service] private readonly StructureMediator _structures = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        Refresh();
        _signalBus.Subscribe<StructureBuildSignal>(Refresh, Object.Lifetime);
    }

    private void Refresh() => Object.Active = _structures.IsStructureBuilt(StructureTypeEnum.MemoryGameStructure);
}
