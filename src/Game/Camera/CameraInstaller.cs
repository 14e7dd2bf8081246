namespace Quenvell.Game;

public sealed class CameraInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<InitializeMainCameraSignal>();
        signals.Declare<MainCameraReadySignal>();
        signals.Declare<ChangeGameCameraStateTypeSignal>();
        signals.Declare<BlockCameraSignal>();
        signals.Declare<CameraAnimationSignal>();
        signals.Declare<CameraCullingMaskSignal>(optional: true);
        signals.Declare<ZoomSignal>(optional: true);
        signals.Declare<ZoomInQuarterOfDurationSignal>(optional: true);
        signals.Declare<ZoomInMiddleOfDurationSignal>(optional: true);
        signals.Declare<ZoomEndSignal>(optional: true);
        signals.Declare<CameraPositionFinishSignal>(optional: true);
    }
}
