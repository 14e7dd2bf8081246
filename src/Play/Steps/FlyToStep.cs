/*
 * Steers towards a place that is looked up anew each tick, and ends after more than half a second
 * of rest near it or when a lesson holds the pilot.
 */
namespace Quenvell.Play;

/// <summary>Flies to a place and stops there.</summary>
internal sealed class FlyToStep(string name, Func<PlayView, Vector3?> find) : IPlayStep
{
    private const float Near = 5;
    private const float Braking = 25;
    private int _rested;
    private int _patience = 60 * GameTime.TicksPerSecond;

    public bool IsDone(Playthrough play)
    {
        if (find(play.View) is not { } place || play.View.Pilot is not { } pilot || _patience-- == 0)
            throw new PlayException($"there is no way to the {name}");
        var distance = Vector3.Distance(place.Flat(), pilot.Flat()) / play.View.Scale;
        // Drifting out of range starts the count again.
        _rested = distance < Near ? _rested + 1 : 0;
        var isHeld = distance < Braking && play.View.Get<TutorialManager>().IsTutorialStarted; // By a lesson that has begun near the goal.
        // At distance 10 the stick is scaled by 10 / 25 = 0.4.
        play.Steer(_rested > 0 || isHeld ? Vector2.Zero : play.View.StickTowards(place) * Math.Min(1, distance / Braking));
        return isHeld || _rested > GameTime.TicksPerSecond / 2;
    }
}
