namespace Quenvell.Game;

/// <summary>Who flies on instead of looking at a new button is shown it later.</summary>
internal sealed class TutorialPostponement(TutorialCourse course, CameraModel camera, SignalBus signalBus) : IInitializable, IDisposable
{
    /// <summary>Until he hears of it again. Who has heard nothing yet need not wait.</summary>
    private const double SecondsToRest = 25;

    public void Initialize() => camera.JoystickMovePerformed += OnSteer;

    public void Dispose() => camera.JoystickMovePerformed -= OnSteer;

    private void OnSteer(Vector2 direction)
    {
        if (direction != Vector2.Zero && course.Run is { IsOffer: true } run)
            signalBus.Fire(new StopTutorialSignal { TutorialType = run.Type, Rest = run.HasSpoken ? SecondsToRest : 0 });
    }
}
