namespace Quenvell.Game;

/// <summary>The scene of the collection tables, which replaces the game while it is shown.</summary>
public sealed class PhysicsTableScene(SceneSwitcher scenes, PlayerHolds holds, SignalBus signalBus, Lifetime lifetime)
    : CoveredScene(SceneTypeEnum.PhysicsTable, InputMapEnum.PhysicsTable, scenes, holds, signalBus)
{
    private Lifetime? _hold;

    /// <summary>The tables open from the atlas like pages of the same book.</summary>
    protected override bool IsPage => true;

    public override void Listen(Action<bool> request) => SignalBus.Subscribe<PhysicsTableSceneSignal>(signal => request(signal.State), lifetime);

    protected override void HoldGame(bool isHeld)
    {
        if (isHeld)
        {
            _hold = Holds.Take(this, PlayerHoldEnum.Camera | PlayerHoldEnum.LeftMenu | PlayerHoldEnum.RightMenu);
            return;
        }

        SignalBus.Fire<CloseAllWindowsSignal>();
        _hold?.End();
    }
}
