namespace Quenvell.Game;

/// <summary>
/// The way on which the player is led. Only <see cref="WayChoice"/> decides where it goes; whatever shows it, or lets the player set out, asks here.
/// </summary>
public sealed class GuidedWay(NextWork work)
{
    /// <summary>So long what shows a way that has changed still leads where it did, for who was about to press it.</summary>
    internal const float SecondsToTurn = 0.6f;

    private (MissionIDTypeEnum Mission, GameManagerSavableFlagKeysEnum End)? _wish;

    /// <summary>Null while nothing waits for him.</summary>
    public WayGoal? Goal { get; private set; }

    /// <summary>The player has come to it, if only in passing.</summary>
    public bool IsReached { get; internal set; }

    /// <summary>The signpost stands over it, so nothing else need say what is there.</summary>
    public bool IsSigned { get; internal set; }

    /// <summary>He wants to go there, and leaves as soon as he is free, unless he has done by then what he wanted to go there for.</summary>
    public bool IsAskedFor => _wish is { } wish && wish == Subject;

    /// <summary>A journey takes him nearer to it, and he flies on from where that ends, unless he steers.</summary>
    public bool IsFollowed { get; private set; }

    private (MissionIDTypeEnum Mission, GameManagerSavableFlagKeysEnum End) Subject
    {
        get
        {
            var (mission, _, end) = work.Subject;
            return (mission, end);
        }
    }

    /// <summary>The player has chosen in a window what he is after.</summary>
    public void Ask() => _wish = Subject;

    /// <param name="followsIt">He leaves for the goal, not for somewhere else.</param>
    public void SetOut(bool followsIt) => (_wish, IsFollowed) = (null, followsIt);

    internal void LeadTo(WayGoal? goal) => Goal = goal;
}
