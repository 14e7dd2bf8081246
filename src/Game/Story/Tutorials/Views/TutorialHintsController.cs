namespace Quenvell.UI;

/// <summary>Shows how to fly until the player does.</summary>
public sealed class TutorialHintsController : SceneComponent
{
    [Content] private readonly SceneObject _container = null!;

    private CameraModel _camera = null!;
    private SignalBus _signalBus = null!;

    public void Init(CameraModel camera, SignalBus signalBus) => (_camera, _signalBus) = (camera, signalBus);

    protected override void Created()
    {
        _container.Active = false;
        _camera.JoystickMovePerformed += OnJoystickMove;
        _signalBus.Subscribe<OpenTutorialHintSignal>(OnOpenTutorialHintSignal, Object.Lifetime);
    }

    protected override void Destroyed() => _camera.JoystickMovePerformed -= OnJoystickMove;

    private void OnOpenTutorialHintSignal(OpenTutorialHintSignal signal)
    {
        if (signal.TutorialHintType == TutorialHintTypeEnum.SwipeToFly) _container.Active = true;
    }

    private void OnJoystickMove(Vector2 direction)
    {
        if (direction != Vector2.Zero) _container.Active = false;
    }
}
