namespace Quenvell.Game;

/// <summary>What the player wants to be led to, if he has chosen that himself.</summary>
public sealed partial class QuestManager
{
    [SaveField] private MissionIDTypeEnum _followedMission;

    /// <summary>Null once it is done.</summary>
    public MissionData? FollowedMission => GetMissionByType(_followedMission) is { IsCompleted: false } mission ? mission : null;

    public void Follow(MissionData mission)
    {
        _followedMission = mission.MissionIDTypeEnum;
        Save(forceImmediateWrite: false);
    }
}
