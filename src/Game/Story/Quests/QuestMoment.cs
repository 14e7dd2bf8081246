namespace Quenvell.UI;

/// <summary>
/// The quest that the player has finished, and the one that it opens, or what else he has brought to an end. After the last quest the story has its own end.
/// </summary>
public sealed class QuestMoment : GoldenMoment
{
    [Content] private readonly Label _caption = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _next = null!;

    private QuestManager _quests = null!;
    private SignalBus _signalBus = null!;
    private TriumphSignal _triumph = null!;

    public void Init(QuestManager quests, SignalBus signalBus) => (_quests, _signalBus) = (quests, signalBus);

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<QuestFinishSignal>(OnQuestFinish, Object.Lifetime);
        _signalBus.Subscribe<TriumphSignal>(OnTriumph, Object.Lifetime);
    }

    protected override void Write() => (_caption.Text, _title.Text, _next.Text) = _triumph;

    private void OnQuestFinish(QuestFinishSignal signal)
    {
        if (_quests.GetQuestDataList().Find(static quest => !quest.Claimed) is not { } next) return;
        _triumph = new TriumphSignal("QUEST DONE", TitleOf(signal.QuestType), $"Next: {TitleOf(next.QuestTypeEnum)}");
        CelebrateFirst();
    }

    private void OnTriumph(TriumphSignal signal)
    {
        _triumph = signal;
        Celebrate();
    }

    private string TitleOf(QuestTypeEnum quest) => _quests.GetQuestSO(quest)?.QuestTitle ?? "";
}
