namespace Quenvell.UI;

/// <summary>The quest that the player has finished, and the one that it opens. After the last one the story has its own end.</summary>
public sealed class QuestMoment : GoldenMoment
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _next = null!;

    private QuestManager _quests = null!;
    private SignalBus _signalBus = null!;
    private QuestTypeEnum _finished;

    public void Init(QuestManager quests, SignalBus signalBus) => (_quests, _signalBus) = (quests, signalBus);

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<QuestFinishSignal>(OnQuestFinish, Object.Lifetime);
    }

    protected override void Write()
    {
        _title.Text = TitleOf(_finished);
        _next.Text = FindNext() is { } next ? $"Next: {TitleOf(next.QuestTypeEnum)}" : "";
    }

    private void OnQuestFinish(QuestFinishSignal signal)
    {
        _finished = signal.QuestType;
        if (FindNext() is not null) CelebrateFirst();
    }

    private QuestData? FindNext() => _quests.GetQuestDataList().Find(static quest => !quest.Claimed);

    private string TitleOf(QuestTypeEnum quest) => _quests.GetQuestSO(quest)?.QuestTitle ?? "";
}
