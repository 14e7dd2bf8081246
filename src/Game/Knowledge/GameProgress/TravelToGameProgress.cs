namespace Quenvell.UI;

/// <summary>Shows in the HUD how far history has come. A press leads to the epochs.</summary>
public sealed class TravelToGameProgress : SceneComponent
{
    [Content] private readonly Label _epochText = null!;
    [Content] private readonly EpochTrack _track = null!;

    private GameProgressManager _progress = null!;
    private SignalBus _signalBus = null!;

    public void Init(GameProgressManager progress, SignalBus signalBus) => (_progress, _signalBus) = (progress, signalBus);

    protected override void Created()
    {
        ((Button)Object).Clicked += () => _signalBus.Fire(new GameProgressSceneSignal { State = true });
        _signalBus.Subscribe<GameProgressFunnelVisualizationDestroySignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<QuestFinishSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh()
    {
        var epoch = _progress.CurrentGameProgressLayer;
        (_epochText.Text, _track.Epochs, _track.Value) = _progress.IsBeyondStory
            ? (Epochs.Complete, GameProgressManager.EpochsOfStory, GameProgressManager.EpochsOfStory)
            : (Epochs.NameOf(epoch), Epochs.All.Count, (int)epoch - 1 + _progress.GetCurrentLayerProgress());
        _track.IsCalling = _progress is { IsBeyondStory: false, AwaitedQuest: QuestTypeEnum.None };
    }
}
