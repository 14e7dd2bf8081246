namespace Quenvell.Game;

/// <summary>The opening of capsules, over a game of which only the sky stays.</summary>
public sealed class SchrodingerCapsuleScene(SceneSwitcher scenes, SignalBus signalBus, Lifetime lifetime, Waits waits) : IFeatureScene
{
    private const int MillisecondsToAppear = 100;

    // Layers 5 and 31 stay.
    private const int HiddenLayers = 0x7FFFFFDF;

    public void Listen(Action<bool> request) => signalBus.Subscribe<SchrodingerCapsuleSceneSignal>(signal => request(signal.State), lifetime);

    public async Task Enter()
    {
        await scenes.Load(SceneTypeEnum.SchrodingerCapsuleOpening);
        await waits.Milliseconds(MillisecondsToAppear, lifetime);
        signalBus.Fire(new BlockCameraSignal { IsCameraBlocked = true });
        signalBus.Fire(new InGameUIInteractableSignal { IsEnabled = false });
        signalBus.Fire(new IgnoreDamageSignal { IgnoreDamage = true });
        signalBus.Fire(new ChangeInputStateSignal { State = InputStateEnum.Block });
        signalBus.Fire(new CameraCullingMaskSignal { RemoveLayers = HiddenLayers });
        signalBus.Fire(new HideRightMenuSignal { HideRightMenu = true });
        signalBus.Fire(new HideLeftMenuSignal { HideLeftMenu = true });
        signalBus.Fire<CloseAllWindowsSignal>();
        signalBus.Fire(new BillboardDiegeticsContainerActivateSignal { State = false });
    }

    public Task Leave()
    {
        signalBus.Fire(new BlockCameraSignal { IsCameraBlocked = false });
        signalBus.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        signalBus.Fire(new InGameUIInteractableSignal { IsEnabled = true });
        signalBus.Fire(new IgnoreDamageSignal { IgnoreDamage = false });
        signalBus.Fire(new ChangeInputStateSignal { State = InputStateEnum.None });
        signalBus.Fire<CameraCullingMaskSignal>();
        signalBus.Fire(new ToggleInGameUISignal { IsEnabled = true });
        signalBus.Fire(new HideRightMenuSignal { HideRightMenu = false });
        signalBus.Fire(new HideLeftMenuSignal { HideLeftMenu = false });
        signalBus.Fire(new BillboardDiegeticsContainerActivateSignal { State = true });
        scenes.Unload(SceneTypeEnum.SchrodingerCapsuleOpening);
        return Task.CompletedTask;
    }

    public void GiveUp() => signalBus.Fire(new SchrodingerCapsuleSceneSignal { State = false });
}
