namespace Quenvell.Main;

/// <summary>Base class of scenes that replace the game for a while. The loading screen covers the change in both directions.</summary>
public abstract class CoveredScene(SceneTypeEnum scene, InputMapEnum inputMap, SceneSwitcher scenes, PlayerHolds holds, SignalBus signalBus) : IFeatureScene
{
    private const PlayerHoldEnum Held = PlayerHoldEnum.Buttons | PlayerHoldEnum.Damage | PlayerHoldEnum.Billboards | PlayerHoldEnum.Joystick
        | PlayerHoldEnum.Storage | PlayerHoldEnum.Gauge;

    private Lifetime? _visit;

    protected PlayerHolds Holds { get; } = holds;

    protected SignalBus SignalBus { get; } = signalBus;

    /// <summary>Whether the change is short, like turning a page.</summary>
    protected virtual bool IsPage => false;

    public abstract void Listen(Action<bool> request);

    public async Task Enter()
    {
        _visit = Holds.Take(this, Held);
        SignalBus.KeepInput(inputMap, _visit);
        HoldGame(true);
        await scenes.Cover(1, async () =>
        {
            await scenes.Load(scene);
            scenes.Progress();
        }, IsPage);
    }

    public async Task Leave()
    {
        HoldGame(false);
        await scenes.Cover(1, () =>
        {
            scenes.Unload(scene);
            scenes.Progress();
            return Task.CompletedTask;
        }, IsPage);
        RestoreGame();
    }

    public virtual void GiveUp()
    {
        HoldGame(false);
        RestoreGame();
    }

    /// <summary>Pauses or resumes other parts of the game. They resume as soon as the player leaves, while the loading screen is still visible.</summary>
    protected virtual void HoldGame(bool isHeld)
    {
    }

    private void RestoreGame()
    {
        _visit?.End();
        SignalBus.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
    }
}
