namespace Quenvell.UI;

/// <summary>Shows the last words of the story after the last quest. The game goes on behind them.</summary>
public sealed class GameStatementWindowController : SceneComponent
{
    [Content] private readonly Button _button = null!;

    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _signalBus.Subscribe<QuestFinishSignal>(OnQuestFinish, Object.Lifetime);
        _button.Clicked += () => _signalBus.Fire(new GameStatementSignal { State = false });
    }

    private void OnQuestFinish(QuestFinishSignal signal)
    {
        if (signal.QuestType != QuestTypeEnum.quest_primordial_civilization) return;
        _signalBus.Fire<CloseAllWindowsSignal>();
        _signalBus.Fire<GameStatementSignal>();
    }
}
