namespace Quenvell.Game;

/// <summary>
/// Knows when the lessons of a feature are due. This is asked several times a second while the player is free to listen. The answer depends only on the current
/// state, so that no request has to be remembered.
/// </summary>
public interface ITutorialReason
{
    /// <summary>Adds the lessons that are due now. Lessons that are done may be among them.</summary>
    void FindDue(List<TutorialTypeEnum> due);
}
