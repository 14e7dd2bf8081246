namespace Quenvell.MemoryGame.UI;

/// <summary>Button that opens the memory game from anywhere, once the memory floor is built.</summary>
public sealed class MemoryGameUIButtonController : SceneComponent
{
    private StructureMediator _structures = null!;
    private SignalBus _signalBus = null!;

    public void Init(StructureMediator structures, SignalBus signalBus) => (_structures, _signalBus) = (structures, signalBus);

    protected override void Created()
    {
        Refresh();
        _signalBus.Subscribe<StructureBuildSignal>(Refresh, Object.Lifetime);
    }

    private void Refresh() => Object.Active = _structures.IsStructureBuilt(StructureTypeEnum.MemoryGameStructure);
}
