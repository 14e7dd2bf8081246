namespace Quenvell.Game;

/// <summary>The player's way from a quark to a civilization, in eight stages.</summary>
public sealed class MainGoals(QuestMediator quests, StarMediator stars, CivilizationMediator civilizations)
{
    /// <summary>It lasts until there are several.</summary>
    private const int PeoplesStage = 6;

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

    /// <summary>Where the player is, what he is after there, and how many quests lead to it.</summary>
    public MainGoal Find()
    {
        var stage = FindStage();
        var before = quests.GetQuests().TakeWhile(quest => quest.QuestTypeEnum != Stages[stage].Quest).ToList();
        var text = stage == PeoplesStage && civilizations.GetDataFromSave() is [_, ..] ? LooseEndProgress.Peoples : Stages[stage].Text;
        return new MainGoal(stage, text, 1 + before.Count(static quest => quest.Claimed), 1 + before.Count);
    }

    private int FindStage()
    {
        if (!IsCompleted(MissionIDTypeEnum.Quest003Mission02) && !IsCompleted(MissionIDTypeEnum.Quest003Mission03)) return 0;
        if (quests.GetQuestByType(QuestTypeEnum.quest_travel_to_the_atomic_scale) is not { Claimed: true }) return 1;
        if (!IsCompleted(MissionIDTypeEnum.Quest007Mission03)) return 2;
        if (!IsCompleted(MissionIDTypeEnum.Quest010Mission03)) return 3;
        if (!HasSecondPopulationStar()) return 4;
        if (!IsCompleted(MissionIDTypeEnum.Quest012Mission02)) return 5;
        return IsCompleted(MissionIDTypeEnum.Quest015Mission02) ? 7 : PeoplesStage;
    }

    private bool IsCompleted(MissionIDTypeEnum mission) => quests.GetMissionByType(mission) is { IsCompleted: true };

    private bool HasSecondPopulationStar() => stars.GetDataFromSave().Exists(static star =>
        star.StarType is StructureTypeEnum.StarPopulationIIBlueStraggler or StructureTypeEnum.StarburstRegionPopulationIIBlueStraggler);
}

public readonly record struct MainGoal(int Stage, string Text, int QuestsDone, int Quests);
