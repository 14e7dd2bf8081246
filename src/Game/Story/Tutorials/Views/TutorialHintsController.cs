/*
 * Keeps the wish for a hint apart from its visibility: a SwipeToFly signal sets _isWanted, the
 * player's movement clears it, and each update derives the container's state from it.
 */
namespace Quenvell.UI;

/// <summary>Shows how to fly until the player does. The hint is hidden while the guide speaks.</summary>
public sealed class TutorialHintsController : SceneComponent
{
    [Content] private readonly SceneObject _container = null!;

    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly ConversationInput _conversation = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private bool _isWanted;

    protected override void Created()
    {
        _container.Active = false;
        _camera.WhenPlayerMoves(() => _isWanted = false, Object.Lifetime);
        _signalBus.Subscribe<OpenTutorialHintSignal>(OnOpenTutorialHintSignal, Object.Lifetime);
    }

    /// <summary>
    /// Talking leaves _isWanted untouched, so the hint comes back afterwards unless the player has
    /// moved meanwhile.
    /// </summary>
    protected override void Updated() => _container.Active = _isWanted && !_conversation.IsTalking;

    private void OnOpenTutorialHintSignal(OpenTutorialHintSignal signal)
    {
        if (signal.TutorialHintType == TutorialHintTypeEnum.SwipeToFly) _isWanted = true;
    }
}
