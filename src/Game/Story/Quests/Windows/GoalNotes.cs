namespace Quenvell.UI;

/// <summary>Finds the second line on the quest button: what the player can do for their goal at once, what they wait for, or what they lack.</summary>
public sealed class GoalNotes(ErrandPlaces places, ErrandTexts texts, WorkAtHand atHand, GuidedWay way, CameraModel camera, GameTime time)
{
    /// <summary>
    /// The note alternates between what the player waits for and what they can do meanwhile, until they set out for that. Each is shown for this long.
    /// </summary>
    private const double SecondsOfNote = 5;

    /// <summary>Whether the player is being flown somewhere.</summary>
    private bool IsOnWay => camera.InvokeFlightGoal() is not null;

    /// <summary>Returns the note, and what a press does for it. That is null if the player has to go somewhere first.</summary>
    /// <param name="isSignTelling">Whether the signpost already tells the player what to do. The note then only names what they can do at once.</param>
    public (string Text, Action? Begin) Find(Errand aim, bool isSignTelling = false)
    {
        var errand = places.Locate(aim);
        return atHand.Find(errand) is var (note, begin) ? (note, begin) : (isSignTelling ? "" : Tell(errand), null);
    }

    private string Tell(Errand errand)
    {
        if (texts.TellWait(errand) is not { Length: > 0 } wait)
            return texts.TellMissing(errand) is { Length: > 0 } missing ? missing : texts.TellFirstStep(errand);
        // A press passes by the med pod if only the player's health is low.
        if (texts.CountWait(errand) <= NextWork.ShortWait || way.Goal is not { } goal || MissionGoals.Heals(goal)) return wait;
        var isBusyThere = way.IsReached || IsOnWay;
        if (!isBusyThere && time.Elapsed % (2 * SecondsOfNote) < SecondsOfNote) return wait;
        return $"Now: {(goal.Purpose.Length > 0 ? goal.Purpose : goal.Text.Replace(": ", ", ", StringComparison.Ordinal))}";
    }
}
