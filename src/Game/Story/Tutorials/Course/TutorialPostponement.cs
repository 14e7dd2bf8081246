namespace Quenvell.Game;

/// <summary>
/// Who flies on or presses something else instead of what a lesson lights first, or closes its window, has declined for now. Of a new button he knows by then
/// where it is. If there is more to show he hears of it until he looks.
/// </summary>
internal sealed class TutorialPostponement(TutorialCourse course, TutorialCompletion completion, CameraModel camera, SignalBus signalBus) : IInitializable
{
    /// <summary>Until he hears of it again, and each time longer, so that nobody is pestered. Who has heard nothing yet need not wait.</summary>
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
