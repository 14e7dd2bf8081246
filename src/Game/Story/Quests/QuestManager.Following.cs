namespace Quenvell.Game;

/// <summary>Which mission the player wants to be led to.</summary>
public sealed partial class QuestManager
{
    [SaveField] private MissionIDTypeEnum _followedMission;

    /// <summary>The mission of his choice, until it is done.</summary>
    public MissionData? FollowedMission => GetMissionByType(_followedMission) is { IsCompleted: false } mission ? mission : null;

    /// <summary>The same mission again leaves the choice to the guide.</summary>
    public void Follow(MissionData mission)
    {
        _followedMission = FollowedMission == mission ? MissionIDTypeEnum.None : mission.MissionIDTypeEnum;
        Save(forceImmediateWrite: false);
    }
}
