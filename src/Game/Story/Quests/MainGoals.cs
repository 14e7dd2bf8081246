namespace Quenvell.Game;

/// <summary>The player's way from a quark to a civilization, in eight stages.</summary>
public sealed class MainGoals(QuestMediator quests, StoryMilestones milestones, StarMediator stars, CivilizationMediator civilizations)
{
    /// <summary>This stage lasts until there are several peoples.</summary>
    private const int PeoplesStage = 6;

    private static readonly (string Text, string Gain, QuestTypeEnum Quest)[] Stages =
    [
        ("Build a Graviton", "It collects for you", QuestTypeEnum.quest_automate_introduction),
        ("Unlock Atoms", "Stars are made of them", QuestTypeEnum.quest_travel_to_the_atomic_scale),
        ("Build a Star", "It forges new elements", QuestTypeEnum.quest_the_first_star),
        ("Build a Central Black Hole", "Stars are born around it", QuestTypeEnum.quest_create_starburst_region),
        ("Build a II Population Star", "Your first planet circles what it leaves", QuestTypeEnum.quest_the_first_planet),
        ("Build First Planet", "It works for you, and somebody may settle there", QuestTypeEnum.quest_the_first_planet),
        ("Create First Civilization", "Their towns grow, and each has gifts for you", QuestTypeEnum.quest_primordial_civilization),
        ("To be continued...", "", QuestTypeEnum.quest_primordial_civilization),
    ];

    public MainGoal Find()
    {
        var stage = FindStage();
        var (text, gain, last) = Stages[stage];
        if (stage == PeoplesStage && civilizations.GetDataFromSave() is [_, ..]) text = "Settle more planets";
        else if (stage == Stages.Length - 1) gain = TellLeft(last);
        var missions = FindMissions(Stages[stage].Quest).ToList();
        var steps = missions.Sum(CountSteps);
        var done = missions.Sum(static mission => mission.IsClaimed ? CountSteps(mission) : mission.StagesClaimed);
        return new MainGoal(stage + done / (steps + 1f), steps, text, gain);
    }

    /// <summary>A long mission has a step for each of its stages.</summary>
    private static int CountSteps(MissionData mission) => 1 + mission.Settings.Stages.Count;

    /// <summary>Announces the ending, and names the missions that are left until then.</summary>
    private string TellLeft(QuestTypeEnum quest)
    {
        var left = quests.GetQuestByType(quest)!.MissionDataList.FindAll(static mission => !mission.IsCompleted);
        return left.Count == 0 ? "" : "The ending comes after " + string.Join(" and ", left.Select(static mission => $"\"{mission.Settings.MissionTitle}\""));
    }

    /// <summary>Missions that lead from the quest of the previous stage to this quest.</summary>
    private IEnumerable<MissionData> FindMissions(QuestTypeEnum quest)
    {
        var list = quests.GetQuests();
        var before = Stages.TakeWhile(stage => stage.Quest != quest).LastOrDefault().Quest;
        var last = list.FindIndex(data => data.QuestTypeEnum == quest);
        return list.Take(last + 1).Skip(list.FindIndex(data => data.QuestTypeEnum == before) + 1).SelectMany(static data => data.MissionDataList);
    }

    private int FindStage()
    {
        if (!milestones.HasGraviton) return 0;
        if (!milestones.AreAtomsOpen) return 1;
        if (!quests.IsCompleted(MissionIDTypeEnum.Quest007Mission03)) return 2;
        if (!quests.IsCompleted(MissionIDTypeEnum.Quest010Mission03)) return 3;
        if (!HasSecondPopulationStar()) return 4;
        if (!quests.IsCompleted(MissionIDTypeEnum.Quest012Mission02)) return 5;
        return quests.IsCompleted(MissionIDTypeEnum.Quest015Mission02) ? 7 : PeoplesStage;
    }

    private bool HasSecondPopulationStar() => stars.GetDataFromSave().Exists(static star =>
        star.StarType is StructureTypeEnum.StarPopulationIIBlueStraggler or StructureTypeEnum.StarburstRegionPopulationIIBlueStraggler);
}

/// <param name="Reached">Index of the stage, plus the completed fraction of the way to the next one.</param>
/// <param name="Steps">Number of missions that lead to the next stage. Arriving there is one more step.</param>
/// <param name="Text">What the player has to do.</param>
/// <param name="Gain">Why the player should want this.</param>
public readonly record struct MainGoal(float Reached, int Steps, string Text, string Gain);
