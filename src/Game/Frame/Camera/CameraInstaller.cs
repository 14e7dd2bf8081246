namespace Quenvell.Game;

public sealed class CameraInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<GameCameraSettings>("Camera/GameCameraSettings");
        bind.Settings<CameraManagerSettingsSO>("Camera/CameraManagerSettingsSO");
        bind.Single<CameraModel>();
        bind.Single<CameraComponentData>();
        bind.Single<CameraManager>();
        bind.Single<CameraAdapterSignalHandler>();
        bind.Single<CameraOrientationSystem>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<InitializeMainCameraSignal>();
        signals.Declare<ChangeGameCameraStateTypeSignal>();
        signals.Declare<CameraAnimationSignal>();
        signals.Declare<CameraCullingMaskSignal>(optional: true);
        signals.Declare<ZoomSignal>(optional: true);
        signals.Declare<ZoomInQuarterOfDurationSignal>(optional: true);
        signals.Declare<ZoomEndSignal>(optional: true);
    }
}
