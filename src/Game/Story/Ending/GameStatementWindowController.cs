namespace Quenvell.UI;

/// <summary>Says the last words when the last quest is over. The game goes on.</summary>
public sealed class GameStatementWindowController : SceneComponent
{
    [Content] private readonly Button _button = null!;

    private SignalBus _signalBus = null!;

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    protected override void Created()
    {
        _signalBus.Subscribe<QuestFinishSignal>(OnQuestFinish, Object.Lifetime);
        _button.Clicked += () => Show(false);
    }

    private void OnQuestFinish(QuestFinishSignal signal)
    {
        if (signal.QuestType != QuestTypeEnum.quest_primordial_civilization) return;
        _signalBus.Fire<CloseAllWindowsSignal>();
        Show(true);
    }

    private void Show(bool isShown) => _signalBus.Fire(new GameStatementSignal { WindowType = WindowTypeEnum.GameStatementWindow, State = isShown });
}
