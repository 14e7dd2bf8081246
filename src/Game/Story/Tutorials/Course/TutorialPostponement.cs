namespace Quenvell.Game;

/// <summary>
/// Handles players who fly on, press something else or close the window instead of using the first highlighted element. A lesson that only shows a new button
/// is then done, since the player has seen where the button is. Other lessons come again later.
/// </summary>
internal sealed class TutorialPostponement(TutorialCourse course, TutorialCompletion completion, CameraModel camera, SignalBus signalBus) : IInitializable
{
    /// <summary>Time until the lesson comes again. The time grows with each refusal, so that nobody is pestered, and is 0 if nothing was said yet.</summary>
    private const double SecondsToRest = 25;

    private readonly Dictionary<TutorialTypeEnum, int> _heard = [];

    public void Initialize() => camera.Steered += () =>
    {
        if (course.Run is { IsOffer: true }) Decline();
    };

    public void Decline()
    {
        if (course.Run is not { } run) return;
        if (run is { HasSpoken: true, IsOffer: true, IsLastElement: true, Tutorial.TeachesButton: true }) completion.Keep(run.Type);
        var heard = run.HasSpoken ? _heard[run.Type] = _heard.GetValueOrDefault(run.Type) + 1 : 0;
        signalBus.Fire(new StopTutorialSignal { TutorialType = run.Type, Rest = SecondsToRest * heard * heard });
    }
}
