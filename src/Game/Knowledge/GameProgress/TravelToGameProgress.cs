namespace Quenvell.UI;

/// <summary>Button in the HUD that shows the progress of the epochs and opens them.</summary>
public sealed class TravelToGameProgress : WidgetComponent<Button>
{
    [Content] private readonly Label _epochText = null!;
    [Content] private readonly EpochTrack _track = null!;

    [Service] private readonly GameProgressManager _progress = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        Widget.Clicked += () => _signalBus.Fire(new GameProgressSceneSignal { State = true });
        _signalBus.Subscribe<GameProgressFunnelVisualizationDestroySignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh()
    {
        _epochText.Text = Epochs.NameOf(_progress.CurrentGameProgressLayer);
        _track.Value = (int)_progress.CurrentGameProgressLayer - 1 + _progress.GetCurrentLayerProgress();
    }
}
