namespace Quenvell.Game;

/// <summary>The collection tables, in place of the game.</summary>
public sealed class PhysicsTableScene(SceneSwitcher scenes, SignalBus signalBus, Lifetime lifetime)
    : CoveredScene(SceneTypeEnum.PhysicsTable, InputMapEnum.PhysicsTable, scenes, signalBus)
{
    public override void Listen(Action<bool> request) => SignalBus.Subscribe<PhysicsTableSceneSignal>(signal => request(signal.State), lifetime);

    public override void GiveUp()
    {
        base.GiveUp();
        SignalBus.Fire<PhysicsTableDestroySignal>();
    }

    protected override void HoldGame(bool isHeld)
    {
        if (!isHeld) SignalBus.Fire<CloseAllWindowsSignal>();
        SignalBus.Fire(new BlockCameraSignal { IsCameraBlocked = isHeld });
        SignalBus.Fire(new HideRightMenuSignal { HideRightMenu = isHeld });
        SignalBus.Fire(new HideLeftMenuSignal { HideLeftMenu = isHeld });
    }
}
