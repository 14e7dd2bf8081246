namespace Quenvell.MemoryGame.UI;

/// <summary>Disables the button that opens the memory game while the player is in space.</summary>
public sealed class MemoryGameUIButtonController : WidgetComponent<Button>
{
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        Refresh();
        _signalBus.Subscribe<ChangeLayerSignal>(Refresh, Object.Lifetime);
    }

    private void Refresh() => Widget.Interactable = _views.CurrentLayerType != LayerTypeEnum.Space;
}
