namespace Quenvell.Game;

/// <summary>
/// Knows when lessons of a feature are due. It is asked when the game starts, when a lesson has ended, when something was claimed
/// and when the player arrives in a layer, so no lesson is lost because another one ran or the game was closed.
/// </summary>
public interface ITutorialReason
{
    /// <summary>What has its reason now; those that are done may be among them.</summary>
    IEnumerable<TutorialTypeEnum> FindDue();
}
