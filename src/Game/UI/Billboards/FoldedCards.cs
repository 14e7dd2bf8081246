namespace Quenvell.UI;

/// <summary>
/// Decides whether cards show only their names. They do so while the camera is far away, since they would cover what the player wants to see from there. If the
/// player opens one, all stay open until the camera comes near again.
/// </summary>
public sealed class FoldedCards(CameraManager camera, TutorialManager tutorials) : ITickable
{
    private bool _isOpened;

    /// <summary>Lessons may point at anything on a card, so it is open meanwhile.</summary>
    public bool AreFolded => camera.IsFarAway && !_isOpened && !tutorials.IsTutorialStarted;

    public void Tick() => _isOpened &= camera.IsFarAway;

    public void Open() => _isOpened = true;
}
