namespace Quenvell.Game;

/// <summary>
/// Who flies on instead of pressing what a lesson lights first has declined for now. A new button is shown to him once more, and then he knows where it is.
/// If there is more to show he hears of it until he looks.
/// </summary>
internal sealed class TutorialPostponement(TutorialCourse course, TutorialCompletion completion, CameraModel camera, SignalBus signalBus) : IInitializable
{
    /// <summary>Until he hears of it again. Who has heard nothing yet need not wait.</summary>
    private const double SecondsToRest = 25;

    private readonly HashSet<TutorialTypeEnum> _shown = [];

    public void Initialize() => camera.Steered += OnSteer;

    private void OnSteer()
    {
        if (course.Run is not { IsOffer: true } run) return;
        if (run is { HasSpoken: true, IsLastElement: true, Tutorial.TeachesButton: true } && !_shown.Add(run.Type)) completion.Keep(run.Type);
        signalBus.Fire(new StopTutorialSignal { TutorialType = run.Type, Rest = run.HasSpoken ? SecondsToRest : 0 });
    }
}
