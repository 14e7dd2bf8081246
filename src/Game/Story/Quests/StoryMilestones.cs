namespace Quenvell.Game;

/// <summary>What the player's missions have unlocked so far, for features that don't need to know which mission it was.</summary>
public sealed class StoryMilestones(QuestMediator quests)
{
    /// <summary>The mission to fill the epoch of atoms.</summary>
    public const MissionIDTypeEnum OpensSpace = MissionIDTypeEnum.Quest007Mission02;

    /// <summary>The mission to fill the epoch of the first stars.</summary>
    public const MissionIDTypeEnum OpensRegions = MissionIDTypeEnum.Quest012Mission01;

    /// <summary>Whether a graviton works for the player, on any type of field.</summary>
    public bool HasGraviton => quests.IsCompleted(MissionIDTypeEnum.Quest003Mission02) || quests.IsCompleted(MissionIDTypeEnum.Quest003Mission03);

    public bool AreAtomsOpen => quests.IsClaimed(QuestTypeEnum.quest_travel_to_the_atomic_scale);

    public bool IsSpaceOpen => quests.IsCompleted(OpensSpace);

    /// <summary>Whether the regions beside a sector's first one are open.</summary>
    public bool AreRegionsOpen => quests.IsCompleted(OpensRegions);

    /// <summary>Whether the story has opened this layer.</summary>
    public bool IsOpen(LayerTypeEnum layer) => layer switch
    {
        LayerTypeEnum.Atom => AreAtomsOpen,
        LayerTypeEnum.Space => IsSpaceOpen,
        _ => true,
    };
}
