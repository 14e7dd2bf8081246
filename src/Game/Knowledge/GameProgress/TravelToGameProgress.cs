namespace Quenvell.UI;

/// <summary>
/// Button in the HUD that shows the progress of the epochs and opens them. It is locked while the menu is hidden, as in the first lesson, whose signs would
/// otherwise lie over the epochs.
/// </summary>
public sealed class TravelToGameProgress : WidgetComponent<Button>
{
    [Content] private readonly Label _epochText = null!;
    [Content] private readonly EpochTrack _track = null!;

    [Service] private readonly GameProgressManager _progress = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        Widget.Clicked += () => _signalBus.Fire(new GameProgressSceneSignal { State = true });
        _signalBus.Subscribe<GameProgressFunnelVisualizationDestroySignal>(Refresh, Object.Lifetime);
        _holds.Follow(PlayerHoldEnum.RightMenu, isHeld => Widget.Interactable = !isHeld, Object.Lifetime);
        Refresh();
    }

    private void Refresh()
    {
        _epochText.Text = Epochs.NameOf(_progress.CurrentGameProgressLayer);
        _track.Value = (int)_progress.CurrentGameProgressLayer - 1 + _progress.GetCurrentLayerProgress();
    }
}
