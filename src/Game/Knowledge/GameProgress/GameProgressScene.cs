namespace Quenvell.Game;

/// <summary>The scene of the epochs, which replaces the game while it is shown.</summary>
public sealed class GameProgressScene(SceneSwitcher scenes, PlayerHolds holds, SignalBus signalBus, Lifetime lifetime)
    : CoveredScene(SceneTypeEnum.GameProgress, InputMapEnum.GameProgress, scenes, holds, signalBus)
{
    public override void Listen(Action<bool> request) => SignalBus.Subscribe<GameProgressSceneSignal>(signal => request(signal.State), lifetime);

    public override void GiveUp()
    {
        base.GiveUp();
        SignalBus.Fire<GameProgressFunnelVisualizationDestroySignal>();
    }
}
