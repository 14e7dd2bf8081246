namespace Quenvell.Game;

/// <summary>The scene in which capsules are opened. Only the sky and the balances of the game remain visible.</summary>
public sealed class SchrodingerCapsuleScene(SceneSwitcher scenes, PlayerHolds holds, SignalBus signalBus, Lifetime lifetime, Waits waits) : IFeatureScene
{
    private const int MillisecondsToAppear = 100;

    // All layers except 5 and 31.
    private const int HiddenLayers = 0x7FFFFFDF;

    private const PlayerHoldEnum Held = PlayerHoldEnum.Input | PlayerHoldEnum.Buttons | PlayerHoldEnum.RightMenu
        | PlayerHoldEnum.Camera | PlayerHoldEnum.Billboards | PlayerHoldEnum.Damage;

    private Lifetime? _visit;

    public void Listen(Action<bool> request) => signalBus.Subscribe<SchrodingerCapsuleSceneSignal>(signal => request(signal.State), lifetime);

    public async Task Enter()
    {
        _visit = holds.Take(this, Held); // Taken first, so that the pilot can't die behind the scene.
        await scenes.Load(SceneTypeEnum.SchrodingerCapsuleOpening);
        await waits.Milliseconds(MillisecondsToAppear, lifetime);
        signalBus.Fire(new CameraCullingMaskSignal { RemoveLayers = HiddenLayers });
        signalBus.Fire<CloseAllWindowsSignal>();
    }

    public Task Leave()
    {
        signalBus.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        signalBus.Fire<CameraCullingMaskSignal>();
        _visit?.End();
        scenes.Unload(SceneTypeEnum.SchrodingerCapsuleOpening);
        return Task.CompletedTask;
    }

    public void GiveUp() => signalBus.Fire(new SchrodingerCapsuleSceneSignal { State = false });
}
