namespace Quenvell.UI;

/// <summary>Button in the HUD that shows the progress of the epochs and opens them. A mark tells that the next mission waits there.</summary>
public sealed class TravelToGameProgress : WidgetComponent<Button>
{
    [Content] private readonly Label _epochText = null!;
    [Content] private readonly EpochTrack _track = null!;
    [Content] private readonly Widget _mark = null!;

    private GameProgressManager _progress = null!;
    private MissionGuide _guide = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;

    public void Init(GameProgressManager progress, MissionGuide guide, SignalBus signalBus, GameTime time) =>
        (_progress, _guide, _signalBus, _time) = (progress, guide, signalBus, time);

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
