namespace Quenvell.Game;

/// <summary>The epochs, in place of the game.</summary>
public sealed class GameProgressScene(EpochAscent ascent, SceneSwitcher scenes, PlayerHolds holds, SignalBus signalBus, Lifetime lifetime)
    : CoveredScene(SceneTypeEnum.GameProgress, InputMapEnum.GameProgress, scenes, holds, signalBus)
{
    private GameProgressSceneSignal _last = new();

    public override void Listen(Action<bool> request) => SignalBus.Subscribe<GameProgressSceneSignal>(
        signal =>
        {
            _last = signal;
            request(signal.State);
        },
        lifetime);

    public override async Task Leave()
    {
        if (_last.RisesTo != LayerTypeEnum.None && await ascent.TryRise(_last.RisesTo, Close)) return;
        await base.Leave();
        if (_last.IsForReward) SignalBus.Fire(new QuestWindowSignal { WindowType = WindowTypeEnum.QuestWindow, State = true });
    }

    public override void GiveUp()
    {
        base.GiveUp();
        SignalBus.Fire<GameProgressFunnelVisualizationDestroySignal>();
    }
}
