namespace Quenvell.Game;

/// <summary>What the player wants to be led to, if he has chosen that himself.</summary>
public sealed partial class QuestManager
{
    [SaveField] private MissionIDTypeEnum _followedMission;
    [SaveField] private GameManagerSavableFlagKeysEnum _followedEnd;

    /// <summary>Null once it is done.</summary>
    public MissionData? FollowedMission => GetMissionByType(_followedMission) is { IsCompleted: false } mission ? mission : null;

    /// <summary>Which of the <see cref="LooseEnds"/>, by the flag that it was paid.</summary>
    public GameManagerSavableFlagKeysEnum FollowedEnd => _followedEnd;

    public void Follow(MissionData mission)
    {
        _followedMission = mission.MissionIDTypeEnum;
        Save(forceImmediateWrite: false);
    }

    public void Follow(LooseEnd end)
    {
        _followedEnd = end.Paid;
        Save(forceImmediateWrite: false);
    }
}
