namespace Quenvell.Main;

/// <summary>A scene in place of the game. The loading screen covers the way there and back.</summary>
public abstract class CoveredScene(SceneTypeEnum scene, InputMapEnum inputMap, SceneSwitcher scenes, PlayerHolds holds, SignalBus signalBus) : IFeatureScene
{
    private const PlayerHoldEnum Held = PlayerHoldEnum.Buttons | PlayerHoldEnum.Damage | PlayerHoldEnum.Billboards | PlayerHoldEnum.Joystick
        | PlayerHoldEnum.Storage | PlayerHoldEnum.Gauge;

    private Lifetime? _visit;

    protected PlayerHolds Holds { get; } = holds;

    protected SignalBus SignalBus { get; } = signalBus;

    /// <summary>It opens as a page does, without a journey.</summary>
    protected virtual bool IsPage => false;

    public abstract void Listen(Action<bool> request);

    public async Task Enter()
    {
        _visit = Holds.Take(this, Held);
        SignalBus.Fire(new ChangeInputMapSignal { InputMap = inputMap });
        HoldGame(true);
        await scenes.Cover(1, async () =>
        {
            await scenes.Load(scene);
            scenes.Progress();
        }, IsPage);
    }

    public virtual async Task Leave()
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

    /// <summary>Gives the game back at once, behind whatever covers the picture by then.</summary>
    protected void Close()
    {
        HoldGame(false);
        scenes.Unload(scene);
        RestoreGame();
    }

    /// <summary>What else rests while the scene is shown. It goes on as soon as the player leaves, still behind the loading screen.</summary>
    protected virtual void HoldGame(bool isHeld)
    {
    }

    private void RestoreGame()
    {
        SignalBus.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        _visit?.End();
    }
}
