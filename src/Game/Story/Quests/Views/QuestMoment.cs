namespace Quenvell.UI;

/// <summary>Celebrates a finished quest with its reward and the next quest, or another achievement. The last quest is followed by the ending instead.</summary>
public sealed class QuestMoment : GoldenMoment
{
    [Content] private readonly Label _caption = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _next = null!;
    [Content] private readonly Amounts _reward = null!;

    [Service] private readonly QuestManager _quests = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly FeatureScenes _scenes = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private TriumphSignal _triumph = new("", "", "");
    private bool _isClaimed;

    /// <summary>It is too late for the text when it is no longer true, or when the player has claimed a reward and gone on to another scene.</summary>
    protected override bool IsOutOfSight => _triumph.IsPast() || (_isClaimed && _scenes.AreShown);

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<QuestFinishSignal>(OnQuestFinish, Object.Lifetime);
        _signalBus.Subscribe<TriumphSignal>(OnTriumph, Object.Lifetime);
    }

    protected override void Write()
    {
        (_caption.Text, _title.Text, _next.Text) = _triumph;
        _next.Active = _next.Text.Length > 0;
        _reward.Object.Active = _triumph.Reward.Count > 0;
        _reward.Show(_triumph.Reward, "+");
    }

    private void OnQuestFinish(QuestFinishSignal signal)
    {
        if (_quests.GetQuestDataList().Find(static quest => !quest.Claimed) is not { } next) return;
        // The quest button names the next quest.
        _triumph = new TriumphSignal("CHAPTER DONE", TitleOf(signal.QuestType), $"Next: {_quests.GetQuestSO(next.QuestTypeEnum)?.Brings}")
        {
            Reward = signal.Reward,
        };
        _isClaimed = false;
        CelebrateFirst();
    }

    private void OnTriumph(TriumphSignal signal)
    {
        var isClaimed = signal.Reward.Count > 0;
        if (isClaimed && _windows.AreAnyOpen) return; // The player has just read it there.
        (_triumph, _isClaimed) = (signal, isClaimed);
        if (signal.ComesBeforeLessons) CelebrateFirst();
        else Celebrate();
    }

    private string TitleOf(QuestTypeEnum quest) => _quests.GetQuestSO(quest)?.QuestTitle ?? "";
}
