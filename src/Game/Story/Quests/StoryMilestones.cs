namespace Quenvell.Game;

/// <summary>What the player's missions have opened for him by now, for whoever doesn't care which mission it was.</summary>
public sealed class StoryMilestones(QuestMediator quests)
{
    /// <summary>It fills the epoch that is about atoms.</summary>
    public const MissionIDTypeEnum OpensSpace = MissionIDTypeEnum.Quest007Mission02;

    /// <summary>It fills the epoch that is about the first stars.</summary>
    public const MissionIDTypeEnum OpensRegions = MissionIDTypeEnum.Quest012Mission01;

    /// <summary>One works for him, whatever field it stands on.</summary>
    public bool HasGraviton => quests.IsCompleted(MissionIDTypeEnum.Quest003Mission02) || quests.IsCompleted(MissionIDTypeEnum.Quest003Mission03);

    public bool AreAtomsOpen => quests.IsClaimed(QuestTypeEnum.quest_travel_to_the_atomic_scale);

    public bool IsSpaceOpen => quests.IsCompleted(OpensSpace);

    /// <summary>A sector's regions beside the first one.</summary>
    public bool AreRegionsOpen => quests.IsCompleted(OpensRegions);

    /// <summary>
    /// The singularity takes the player to it. Elsewhere his level opens the way: see <see cref="ScaleIndicatorController.FeatureUnlockLevel"/>.
    /// </summary>
    public bool IsOpen(LayerTypeEnum layer) => layer switch
    {
        LayerTypeEnum.Atom => AreAtomsOpen,
        LayerTypeEnum.Space => IsSpaceOpen,
        _ => true,
    };
}
