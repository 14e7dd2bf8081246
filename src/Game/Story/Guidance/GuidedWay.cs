namespace Quenvell.UI;

/// <summary>
/// The way on which the signpost leads the player. Only the signpost chooses where it goes; whatever shows it, or lets the player set out, asks here.
/// </summary>
public sealed class GuidedWay
{
    /// <summary>Null while nothing waits for him.</summary>
    public WayGoal? Goal { get; private set; }

    /// <summary>He is at it, or what he is at names it.</summary>
    public bool IsThere { get; private set; }

    /// <summary>He wants to go there, and leaves as soon as he is free.</summary>
    public bool IsAskedFor { get; private set; }

    /// <summary>He has left for it, and flies on from where he arrives, unloads or is healed, unless he steers.</summary>
    public bool IsFollowed { get; private set; }

    /// <summary>The player has chosen in a window what he is after.</summary>
    public void Ask() => IsAskedFor = true;

    /// <param name="followsIt">He leaves for the goal, not for somewhere else.</param>
    public void SetOut(bool followsIt) => (IsAskedFor, IsFollowed) = (false, followsIt);

    internal void LeadTo(WayGoal? goal) => Goal = goal;

    internal void Reach(bool isThere) => IsThere = isThere;
}
