namespace Quenvell.Game;

/// <summary>
/// The way on which the player is led. Only <see cref="WayUpdate"/> sets the goal. Whatever shows the way or starts the flight reads the goal here.
/// </summary>
public sealed class GuidedWay(NextWork work)
{
    /// <summary>Seconds during which a sign that has changed still leads to its old goal, since the player may have been about to press it.</summary>
    internal const float SecondsToTurn = 0.6f;

    private (MissionIDTypeEnum Mission, GameManagerSavableFlagKeysEnum End)? _wish;

    /// <summary>Null if there is nothing to lead the player to.</summary>
    public WayGoal? Goal { get; private set; }

    /// <summary>Whether the player has come to the goal, even if only in passing.</summary>
    public bool IsReached { get; internal set; }

    /// <summary>Whether the signpost stands over the goal, so that no other sign is needed there.</summary>
    public bool IsSigned { get; internal set; }

    /// <summary>Whether the quest button already shows what the player pays at the goal.</summary>
    public bool IsPriced { get; internal set; }

    /// <summary>The title on the quest button, and the area of the button in pixels. A sign beside it needn't say the same again.</summary>
    public (string Title, Box Place) Told { get; internal set; }

    /// <summary>Whether the player has asked to go to the goal. The flight starts as soon as they are free, unless the errand is done by then.</summary>
    public bool IsAskedFor => _wish is { } wish && wish == work.Subject;

    /// <summary>Whether the player flies on to the goal after the current journey. Steering ends this.</summary>
    public bool IsFollowed { get; private set; }

    /// <summary>Whether the player flies to the goal, or is about to.</summary>
    public bool IsTaken => IsAskedFor || IsFollowed;

    /// <summary>Whether the player is led to this very place, so that the next step is there.</summary>
    public bool LeadsTo(Vector3 place) => Goal is { NextLayer: null } goal && goal.Place == place;

    /// <summary>Called when the player chooses their next goal in a window.</summary>
    public void Ask() => _wish = work.Subject;

    /// <param name="followsIt">Whether the player leaves for the goal, not for another place.</param>
    public void SetOut(bool followsIt) => (_wish, IsFollowed) = (null, followsIt);

    internal void LeadTo(WayGoal? goal) => Goal = goal;
}
