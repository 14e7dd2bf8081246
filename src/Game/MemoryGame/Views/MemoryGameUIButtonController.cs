namespace Quenvell.MemoryGame.UI;

/// <summary>The way to the memory floor from wherever the player is, once it stands. In space there is none.</summary>
public sealed class MemoryGameUIButtonController : SceneComponent
{
    private StructureMediator _structures = null!;
    private GameECSViewsManager _views = null!;
    private SignalBus _signalBus = null!;

    public void Init(StructureMediator structures, GameECSViewsManager views, SignalBus signalBus) =>
        (_structures, _views, _signalBus) = (structures, views, signalBus);

    protected override void Created()
    {
        Object.Get<Refusal>()!.Reason = "Travel to the Atom scale to play";
        Refresh();
        _signalBus.Subscribe<StructureBuildSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<WormholeAnimationEndSignal>(Refresh, Object.Lifetime);
    }

    private void Refresh()
    {
        Object.Active = _structures.IsStructureBuilt(StructureTypeEnum.MemoryGameStructure);
        ((Button)Object).Interactable = _views.CurrentLayerType != LayerTypeEnum.Space;
    }
}
