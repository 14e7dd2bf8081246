/*
 * Finds the player's current stage and how many of the quests before it are claimed. Find takes
 * the number of the first unmet condition from FindStage, looks up its text and quest in Stages,
 * and counts over the quest list. Nothing is stored, so each call reads milestones, missions and
 * stars anew.
 */
namespace Quenvell.Game;

/// <summary>The player's way from a quark to a civilization, in eight stages.</summary>
public sealed class MainGoals(QuestMediator quests, StoryMilestones milestones, StarMediator stars)
{
    /// <summary>
    /// FindStage returns indexes into this table, so change both together. Stages that share a
    /// quest show equal counts.
    /// </summary>
    private static readonly (string Text, QuestTypeEnum Quest)[] Stages =
    [
        ("Build a Graviton", QuestTypeEnum.quest_automate_introduction),
        ("Unlock Atoms", QuestTypeEnum.quest_travel_to_the_atomic_scale),
        ("Build a Star", QuestTypeEnum.quest_the_first_star),
        ("Build a Central Black Hole", QuestTypeEnum.quest_upgrade_blackhole),
        ("Build a II Population Star", QuestTypeEnum.quest_the_first_planet),
        ("Build First Planet", QuestTypeEnum.quest_the_first_planet),
        ("Create First Civilization", QuestTypeEnum.quest_primordial_civilization),
        ("To be continued...", QuestTypeEnum.quest_primordial_civilization),
    ];

    /// <summary>Returns the current stage, and how many of the quests that lead to it are done.</summary>
    public MainGoal Find()
    {
        var stage = FindStage();
        var before = quests.GetQuests().TakeWhile(quest => quest.QuestTypeEnum != Stages[stage].Quest).ToList();
        // The added 1 keeps both numbers above zero: 3 claimed of 5 earlier quests give 4 of 6,
        // and no earlier quests give 1 of 1.
        return new MainGoal(stage, Stages[stage].Text, 1 + before.Count(static quest => quest.Claimed), 1 + before.Count);
    }

    /// <summary>
    /// The order matters: a later condition met early changes nothing until those before it hold.
    /// </summary>
    private int FindStage()
    {
        if (!milestones.HasGraviton) return 0;
        if (!milestones.AreAtomsOpen) return 1;
        if (!quests.IsCompleted(MissionIDTypeEnum.Quest007Mission03)) return 2;
        if (!quests.IsCompleted(MissionIDTypeEnum.Quest010Mission03)) return 3;
        if (!HasSecondPopulationStar()) return 4;
        if (!quests.IsCompleted(MissionIDTypeEnum.Quest012Mission02)) return 5;
        return quests.IsCompleted(MissionIDTypeEnum.Quest015Mission02) ? 7 : 6;
    }

    private bool HasSecondPopulationStar() => stars.GetDataFromSave().Exists(static star =>
        star.StarType is StructureTypeEnum.StarPopulationIIBlueStraggler or StructureTypeEnum.StarburstRegionPopulationIIBlueStraggler);
}

public readonly record struct MainGoal(int Stage, string Text, int QuestsDone, int Quests);
