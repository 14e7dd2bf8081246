namespace Quenvell.Game;

/// <summary>The epochs, in place of the game.</summary>
public sealed class GameProgressScene(SceneSwitcher scenes, PlayerHolds holds, SignalBus signalBus, Lifetime lifetime)
    : CoveredScene(SceneTypeEnum.GameProgress, InputMapEnum.GameProgress, scenes, holds, signalBus)
{
    private bool _isLeftForReward;

    public override void Listen(Action<bool> request) => SignalBus.Subscribe<GameProgressSceneSignal>(
        signal =>
        {
            _isLeftForReward = signal.IsForReward;
            request(signal.State);
        },
        lifetime);

    public override async Task Leave()
    {
        await base.Leave();
        if (_isLeftForReward) SignalBus.Fire(new QuestWindowSignal { WindowType = WindowTypeEnum.QuestWindow, State = true });
    }

    public override void GiveUp()
    {
        base.GiveUp();
        SignalBus.Fire<GameProgressFunnelVisualizationDestroySignal>();
    }
}
