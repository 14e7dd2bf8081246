namespace Quenvell.Game;

/// <summary>Hands the camera to the rest of the game, and plays camera moves during which the player may be held.</summary>
public sealed class CameraManager
{
    private readonly CameraManagerSettingsSO _settings;
    private readonly CameraModel _model;
    private readonly SignalBus _signalBus;
    private readonly Templates _templates;
    private readonly Scenes _scenes;
    private readonly Waits _waits;
    private readonly ILogger<CameraManager> _logger;
    private readonly Lifetime _lifetime;
    private Camera? _mainCamera;
    private CameraRig? _virtualCamera;
    private CameraAnimatorController? _animation;
    private CameraLocks? _locks;

    public CameraManager(
        CameraManagerSettingsSO settings, CameraModel model, SignalBus signalBus, Lifetime lifetime,
        Templates templates, Scenes scenes, Waits waits, ILogger<CameraManager> logger)
    {
        (_settings, _model, _signalBus, _lifetime) = (settings, model, signalBus, lifetime);
        (_templates, _scenes, _waits, _logger) = (templates, scenes, waits, logger);
        signalBus.Subscribe<InitializeMainCameraSignal>(SetMainCamera, _lifetime);
        signalBus.Subscribe<CameraAnimationSignal>(OnCameraAnimationSignal, _lifetime);
    }

    public Camera? MainCamera => Known(_mainCamera);

    public CameraModel? CameraModel => Known(_mainCamera) is null ? null : _model;

    /// <summary>Where the camera is, or will be when its zoom is over.</summary>
    public float CameraDistance => Known(_virtualCamera)?.DistanceGoal ?? 0;

    public ZoomBoundaries? ActiveZoomBoundaries => CameraModel?.InvokeActiveZoomBoundaries();

    private T? Known<T>(T? value) where T : class
    {
        if (value is null) _logger.LogError("MainCamera is not set!");
        return value;
    }

    private void SetMainCamera(InitializeMainCameraSignal signal)
    {
        (_mainCamera, _virtualCamera) = (signal.MainCamera, signal.VirtualCamera);
        _signalBus.Fire(new MainCameraReadySignal { Camera = signal.MainCamera, VirtualCamera = signal.VirtualCamera });
    }

    private void OnCameraAnimationSignal(CameraAnimationSignal signal)
    {
        _animation?.OnAnimationFinished -= Finish;
        _animation?.Object.Destroy();
        _animation = null;
        _locks?.Release();
        if (!_settings.CameraAnimations.TryGetValue(signal.CameraAnimatorType, out var template)) return;
        _animation = _templates.Create<CameraAnimatorController>(template, _scenes.Root);
        _animation.SetAdditionalData(signal.AdditionalData);
        _animation.OnAnimationFinished += Finish;
        _locks = new CameraLocks(_signalBus, signal);
    }

    private void Finish()
    {
        var (animation, locks) = (_animation!, _locks!);
        _animation = null;
        animation.OnAnimationFinished -= Finish;
        animation.Object.Destroy();
        locks.ReleasePlayer();
        _waits.Start(async () =>
        {
            if (locks.Delay > 0) await _waits.Milliseconds(locks.Delay * 1000, _lifetime);
            locks.Release();
        });
    }
}
