namespace Quenvell.Game;

/// <summary>
/// Leaves it to the player which mission comes next while they can pay for any of several, but not for all. They are asked once in each chapter. Afterwards
/// the guide leads them again.
/// </summary>
public sealed class MissionChoice(
    MissionGuide guide, QuestManager quests, ErrandPlaces places, BoostedWork boosted, GuidedWay way, CameraModel camera, PlayerFreedom freedom,
    WindowsModel windows, GameTime time)
    : ITickable
{
    private bool _isAsked;

    /// <summary>Whether the player should choose in the quest window.</summary>
    public bool IsDue { get; private set; }

    /// <summary>Whether the player flies somewhere, or has come to where they can do their next work. The question would come too late.</summary>
    private bool IsUnderway => camera.InvokeFlightGoal() is not null || way is { IsReached: true, Goal: { IsStop: false, IsGathered: false, Leave: null } };

    /// <summary>A player who closes the window has answered, even if they chose nothing.</summary>
    public void Tick()
    {
        var wasAsked = _isAsked;
        _isAsked = IsDue && windows.GetWindow(WindowTypeEnum.QuestWindow) is { IsOpen: true };
        if (wasAsked && !_isAsked) Note();
        if (time.IsLookDue() && freedom.CanGo && !IsUnderway)
            IsDue = FindChapter() != quests.ChapterOfChoice && quests.FollowedMission is null && guide.LeavesChoice() && !IsBoostedWorkNext();
    }

    private bool IsBoostedWorkNext() => boosted.Find(guide.FindNext() is { } next ? places.Find(next.Settings) : null) is not null;

    private void Note()
    {
        IsDue = false;
        quests.NoteChoice(FindChapter());
    }

    private QuestTypeEnum FindChapter() => quests.GetQuestDataList().Find(static quest => quest.IsOpen)?.QuestTypeEnum ?? quests.ChapterOfChoice;
}
