namespace Quenvell.Game;

/// <summary>Gives other features access to the camera and plays camera animations. An animation may hold the player's input.</summary>
public sealed class CameraManager(
    CameraManagerSettingsSO settings, PlayerHolds holds, SignalBus signalBus, Lifetime lifetime, Templates templates, Scenes scenes, Waits waits,
    ILogger<CameraManager> logger) : IInitializable
{
    private Camera? _mainCamera;
    private CameraRig? _virtualCamera;
    private CameraAnimatorController? _animation;
    private Lifetime _move = new();
    private Lifetime _pause = new();
    private float _secondsToUnlock;

    public Camera? MainCamera => Known(_mainCamera);

    /// <summary>The distance after the current zoom.</summary>
    public float CameraDistance => Known(_virtualCamera)?.DistanceGoal ?? 0;

    /// <summary>The actual distance of the camera now.</summary>
    public float PresentDistance => Known(_virtualCamera)?.Distance ?? 0;

    public void Initialize()
    {
        signalBus.Subscribe<InitializeMainCameraSignal>(SetMainCamera, lifetime);
        signalBus.Subscribe<CameraAnimationSignal>(OnCameraAnimationSignal, lifetime);
    }

    private T? Known<T>(T? value) where T : class
    {
        if (value is null) logger.LogError("MainCamera is not set!");
        return value;
    }

    private void SetMainCamera(InitializeMainCameraSignal signal)
    {
        _mainCamera = signal.MainCamera;
        _virtualCamera = signal.VirtualCamera;
    }

    private void OnCameraAnimationSignal(CameraAnimationSignal signal)
    {
        _animation?.OnAnimationFinished -= Finish;
        _animation?.Object.Destroy();
        _animation = null;
        _move.End();
        _pause.End();
        if (!settings.CameraAnimations.TryGetValue(signal.CameraAnimatorType, out var template)) return;
        _animation = templates.Create<CameraAnimatorController>(template, scenes.Root);
        _animation.SetAdditionalData(signal.AdditionalData);
        _animation.OnAnimationFinished += Finish;
        _move = new Lifetime();
        _pause = new Lifetime();
        _secondsToUnlock = signal.UnlockInputDelay;
        if (signal.LockPlayerMovement) holds.Take(this, PlayerHoldEnum.Camera, _move);
        if (signal.LockInGameUI) holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Buttons | PlayerHoldEnum.Joystick, _pause);
    }

    private void Finish()
    {
        var animation = _animation!;
        var pause = _pause;
        _animation = null;
        animation.OnAnimationFinished -= Finish;
        animation.Object.Destroy();
        _move.End();
        waits.Start(async () =>
        {
            if (_secondsToUnlock > 0) await waits.Milliseconds(_secondsToUnlock * 1000, lifetime);
            pause.End();
        });
    }
}
