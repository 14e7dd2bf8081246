namespace Quenvell.Game;

/// <summary>What the player wants to be led to, if he has chosen that himself. The same choice again leaves it to the guide.</summary>
public sealed partial class QuestManager
{
    [SaveField] private MissionIDTypeEnum _followedMission;
    [SaveField] private string _followedEnd = "";

    /// <summary>Null once it is done.</summary>
    public MissionData? FollowedMission => GetMissionByType(_followedMission) is { IsCompleted: false } mission ? mission : null;

    /// <summary>The name of a loose end, for who has the story behind him.</summary>
    public string FollowedEnd => _followedEnd;

    public void Follow(MissionData mission)
    {
        _followedMission = FollowedMission == mission ? MissionIDTypeEnum.None : mission.MissionIDTypeEnum;
        Save(forceImmediateWrite: false);
    }

    public void Follow(LooseEnd end)
    {
        _followedEnd = _followedEnd == end.Name ? "" : end.Name;
        Save(forceImmediateWrite: false);
    }
}
