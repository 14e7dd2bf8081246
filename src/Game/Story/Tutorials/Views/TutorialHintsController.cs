namespace Quenvell.UI;

/// <summary>Shows how to fly until the player does. The hint is hidden while the guide speaks.</summary>
public sealed class TutorialHintsController : SceneComponent
{
    [Content] private readonly SceneObject _container = null!;

    private CameraModel _camera = null!;
    private ConversationInput _conversation = null!;
    private SignalBus _signalBus = null!;
    private bool _isWanted;

    public void Init(CameraModel camera, ConversationInput conversation, SignalBus signalBus) =>
        (_camera, _conversation, _signalBus) = (camera, conversation, signalBus);

    protected override void Created()
    {
        _container.Active = false;
        _camera.WhenPlayerMoves(() => _isWanted = false, Object.Lifetime);
        _signalBus.Subscribe<OpenTutorialHintSignal>(OnOpenTutorialHintSignal, Object.Lifetime);
    }

    protected override void Updated() => _container.Active = _isWanted && !_conversation.IsTalking;

    private void OnOpenTutorialHintSignal(OpenTutorialHintSignal signal)
    {
        if (signal.TutorialHintType == TutorialHintTypeEnum.SwipeToFly) _isWanted = true;
    }
}
