namespace Quenvell.Game;

/// <summary>Gives other features access to the camera and plays camera animations. An animation may hold the player's input.</summary>
public sealed class CameraManager
{
    /// <summary>The camera is far away from this multiple of the usual distance on.</summary>
    private const float FarAway = 2;

    /// <summary>A little less than the distance at which the usual tiles no longer fill the picture, so that the others are ready in time.</summary>
    private const float Wide = 240;

    private readonly CameraManagerSettingsSO _settings;
    private readonly PlayerHolds _holds;
    private readonly SignalBus _signalBus;
    private readonly Templates _templates;
    private readonly Scenes _scenes;
    private readonly Waits _waits;
    private readonly ILogger<CameraManager> _logger;
    private readonly Lifetime _lifetime;
    private Camera? _mainCamera;
    private CameraRig? _virtualCamera;
    private CameraAnimatorController? _animation;
    private Lifetime _move = new();
    private Lifetime _pause = new();
    private float _secondsToUnlock;

    public CameraManager(
        CameraManagerSettingsSO settings, PlayerHolds holds, SignalBus signalBus, Lifetime lifetime, Templates templates, Scenes scenes, Waits waits,
        ILogger<CameraManager> logger)
    {
        (_settings, _holds, _signalBus, _lifetime) = (settings, holds, signalBus, lifetime);
        (_templates, _scenes, _waits, _logger) = (templates, scenes, waits, logger);
        signalBus.Subscribe<InitializeMainCameraSignal>(SetMainCamera, _lifetime);
        signalBus.Subscribe<CameraAnimationSignal>(OnCameraAnimationSignal, _lifetime);
    }

    public Camera? MainCamera => Known(_mainCamera);

    /// <summary>The distance that features have set, also during a zoom. The player's wheel doesn't change it.</summary>
    public float CameraDistance => Known(_virtualCamera)?.DistanceGoal ?? 0;

    /// <summary>The actual distance of the camera now.</summary>
    public float PresentDistance => Known(_virtualCamera)?.Distance ?? 0;

    /// <summary>Whether the player looks from so far away that cards and labels should only say what matters from there.</summary>
    public bool IsFarAway => _virtualCamera is { } rig && rig.Distance > FarAway * rig.DistanceGoal;

    /// <summary>Whether the picture of a quantum layer shows more than the usual tiles.</summary>
    public bool IsWide => IsFartherThan(Wide);

    public bool IsFartherThan(float distance) => _virtualCamera is { } rig && rig.Distance > distance;

    private T? Known<T>(T? value) where T : class
    {
        if (value is null) _logger.LogError("MainCamera is not set!");
        return value;
    }

    private void SetMainCamera(InitializeMainCameraSignal signal)
    {
        _mainCamera = signal.MainCamera;
        _virtualCamera = signal.VirtualCamera;
        _signalBus.Fire(new MainCameraReadySignal { Camera = signal.MainCamera, VirtualCamera = signal.VirtualCamera });
    }

    private void OnCameraAnimationSignal(CameraAnimationSignal signal)
    {
        _animation?.OnAnimationFinished -= Finish;
        _animation?.Object.Destroy();
        _animation = null;
        _move.End();
        _pause.End();
        if (!_settings.CameraAnimations.TryGetValue(signal.CameraAnimatorType, out var template)) return;
        _animation = _templates.Create<CameraAnimatorController>(template, _scenes.Root);
        _animation.SetAdditionalData(signal.AdditionalData);
        _animation.OnAnimationFinished += Finish;
        _move = new Lifetime();
        _pause = new Lifetime();
        _secondsToUnlock = signal.UnlockInputDelay;
        if (signal.LockPlayerMovement) _holds.Take(this, PlayerHoldEnum.Camera, _move);
        if (signal.LockInGameUI) _holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Buttons | PlayerHoldEnum.Joystick, _pause);
    }

    private void Finish()
    {
        var animation = _animation!;
        var pause = _pause;
        _animation = null;
        animation.OnAnimationFinished -= Finish;
        animation.Object.Destroy();
        _move.End();
        _waits.Start(async () =>
        {
            if (_secondsToUnlock > 0) await _waits.Milliseconds(_secondsToUnlock * 1000, _lifetime);
            pause.End();
        });
    }
}
