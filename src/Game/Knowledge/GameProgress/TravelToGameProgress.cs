namespace Quenvell.UI;

/// <summary>Shows in the HUD how far history has come, as soon as the story speaks of it. A press leads to the epochs.</summary>
public sealed class TravelToGameProgress : SceneComponent
{
    [Content] private readonly Label _epochText = null!;
    [Content] private readonly EpochTrack _track = null!;

    private GameProgressManager _progress = null!;
    private QuestMediator _quests = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;

    public void Init(GameProgressManager progress, QuestMediator quests, SignalBus signalBus, Waits waits) =>
        (_progress, _quests, _signalBus, _waits) = (progress, quests, signalBus, waits);

    protected override void Created()
    {
        ((Button)Object).Clicked += () => _signalBus.Fire(new GameProgressSceneSignal { State = true });
        _signalBus.Subscribe<QuestFinishSignal>(() => _waits.Start(RefreshLater), Object.Lifetime);
        _signalBus.Subscribe<GameProgressFunnelVisualizationDestroySignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    /// <summary>When the next quest has begun.</summary>
    private async Task RefreshLater()
    {
        await _waits.EndOfTick(Object.Lifetime);
        Refresh();
    }

    private void Refresh()
    {
        Object.Active = _quests.GetQuestByType(QuestTypeEnum.quest_automate_introduction) is not { Locked: true };
        var epoch = _progress.CurrentGameProgressLayer;
        _epochText.Text = Epochs.NameOf(epoch);
        _track.Value = (int)epoch - 1 + _progress.GetCurrentLayerProgress();
    }
}
