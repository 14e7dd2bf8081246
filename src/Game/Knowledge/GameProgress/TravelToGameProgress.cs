namespace Quenvell.UI;

/// <summary>Button in the HUD that shows the progress of the epochs and opens them. A mark tells that the next mission waits there.</summary>
public sealed class TravelToGameProgress : WidgetComponent<Button>
{
    [Content] private readonly Label _epochText = null!;
    [Content] private readonly EpochTrack _track = null!;
    [Content] private readonly Widget _mark = null!;

    [Service] private readonly GameProgressManager _progress = null!;
    [Service] private readonly MissionGuide _guide = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    protected override void Created()
    {
        _mark.Active = false;
        Widget.Clicked += () => _signalBus.Fire(new GameProgressSceneSignal { State = true });
        _signalBus.Subscribe<GameProgressFunnelVisualizationDestroySignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<QuestFinishSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    protected override void Updated()
    {
        if (_time.IsLookDue()) _mark.Active = _guide.FindNext() is { } next && _guide.WaitsInEpochs(next);
    }

    private void Refresh()
    {
        _epochText.Text = _progress.ShownCount;
        (_track.Epochs, _track.Value) = _progress.IsBeyondStory
            ? (GameProgressManager.EpochsOfStory, GameProgressManager.EpochsOfStory)
            : (Epochs.All.Count, (int)_progress.CurrentGameProgressLayer - 1 + _progress.GetCurrentLayerProgress());
        _track.IsCalling = _progress is { IsBeyondStory: false, AwaitedQuest: QuestTypeEnum.None };
    }
}
