namespace Quenvell.Game;

/// <summary>Announces the game's camera. It must be the last component of its object, so that the others have subscribed.</summary>
public sealed class CameraInitializer : SceneComponent
{
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Stage _stage = null!;

    public CameraInitializer() => VirtualCamera = new CameraRig(MainCamera);

    public Camera MainCamera { get; } = new();

    public CameraRig VirtualCamera { get; }

    protected override void Created() => _signalBus.Fire(new InitializeMainCameraSignal { MainCamera = MainCamera, VirtualCamera = VirtualCamera });

    protected override void Enabled() => _stage.Add(MainCamera);

    protected override void Disabled() => _stage.Remove(MainCamera);
}
