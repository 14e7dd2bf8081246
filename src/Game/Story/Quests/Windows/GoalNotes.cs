namespace Quenvell.UI;

/// <summary>
/// Finds the second line on the quest button: what the player can do for their goal at once, what they wait for, or what they lack. What they can do during a
/// long wait stands on the signpost.
/// </summary>
public sealed class GoalNotes(ErrandTexts texts, WorkAtHand atHand)
{
    /// <summary>Returns the note, and what a press does for it. That is null if the player has to go somewhere first.</summary>
    public (string Text, Action? Begin) Find(Errand errand) => atHand.Find(errand) is var (note, begin) ? (note, begin) : (Tell(errand), null);

    private string Tell(Errand errand) =>
        texts.TellWait(errand) is { Length: > 0 } wait ? wait
        : texts.TellMissing(errand) is { Length: > 0 } missing ? missing
        : texts.TellFirstStep(errand);
}
