namespace Quenvell.Game;

/// <summary>
/// Handles players who fly on, press something else or close the window instead of using the highlighted element. A lesson that only shows a new button is then
/// done, since the player has seen where the button is. Other lessons come again later.
/// </summary>
internal sealed class TutorialPostponement(TutorialCourse course, TutorialCompletion completion, CameraModel camera, GameTime time, SignalBus signalBus)
    : IInitializable
{
    /// <summary>
    /// Time until a lesson comes again that helps with a mission, and until another one does. The time grows with each refusal, so that nobody is pestered, and
    /// is 0 if nothing was said yet.
    /// </summary>
    private const double SecondsToRest = 25, SecondsToRestOfOthers = 300;

    /// <summary>After such a pause, steering counts as a new decision.</summary>
    private const double SecondsOfPause = 0.3;

    private readonly Dictionary<TutorialTypeEnum, int> _heard = [];
    private double _steeredAt = double.NegativeInfinity;

    public void Initialize() => camera.Steered += OnSteer;

    /// <param name="hasSeen">
    /// Whether the player has had time to see what the lesson is about. Otherwise they haven't refused it, and it comes again soon.
    /// </param>
    public void Decline(bool hasSeen = true)
    {
        if (course.Run is not { } run) return;
        if (hasSeen && run is { HasSpoken: true, IsOffer: true, IsLastElement: true, Tutorial.TeachesButton: true }) completion.Keep(run.Type);
        var heard = !run.HasSpoken ? 0 : hasSeen ? _heard[run.Type] = _heard.GetValueOrDefault(run.Type) + 1 : 1;
        var rest = !hasSeen || run.Tutorial.TaughtMission != MissionIDTypeEnum.None ? SecondsToRest : SecondsToRestOfOthers;
        signalBus.Fire(new StopTutorialSignal { TutorialType = run.Type, Rest = rest * heard * heard, KeepsWindows = true });
    }

    /// <summary>A player who was already steering when the element was highlighted may not have seen it yet.</summary>
    private void OnSteer()
    {
        var isNew = time.Elapsed - _steeredAt >= SecondsOfPause;
        _steeredAt = time.Elapsed;
        if (isNew && course.Run is { IsOffer: true }) Decline();
    }
}
