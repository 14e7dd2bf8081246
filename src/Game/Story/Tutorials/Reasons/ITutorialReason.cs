namespace Quenvell.Game;

/// <summary>
/// Knows when lessons of a feature are due. It is asked several times a second while the player is free to listen, so it only answers
/// what holds now, and nobody has to remember what he wanted to teach.
/// </summary>
public interface ITutorialReason
{
    /// <summary>Adds what has its reason now; lessons that are done may be among them.</summary>
    void FindDue(List<TutorialTypeEnum> due);
}
