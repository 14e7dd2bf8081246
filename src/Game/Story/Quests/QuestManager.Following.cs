namespace Quenvell.Game;

/// <summary>Remembers the mission or loose end that the player has chosen to be led to.</summary>
public sealed partial class QuestManager
{
    [SaveField] private MissionIDTypeEnum _followedMission;
    [SaveField] private GameManagerSavableFlagKeysEnum _followedEnd;
    [SaveField] private QuestTypeEnum _chapterOfChoice;

    /// <summary>The mission that the player has chosen. Null if there is none or it is done.</summary>
    public MissionData? FollowedMission => GetMissionByType(_followedMission) is { IsCompleted: false } mission ? mission : null;

    /// <summary>Identifies the chosen loose end by its <see cref="LooseEnd.Paid"/> flag.</summary>
    public GameManagerSavableFlagKeysEnum FollowedEnd => _followedEnd;

    /// <summary>The last chapter in which the player was asked which mission comes first.</summary>
    public QuestTypeEnum ChapterOfChoice => _chapterOfChoice;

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

    public void NoteChoice(QuestTypeEnum chapter)
    {
        _chapterOfChoice = chapter;
        Save(forceImmediateWrite: false);
    }
}
