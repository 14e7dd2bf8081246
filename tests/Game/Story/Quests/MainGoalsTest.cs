namespace Quenvell.Tests;

public sealed class MainGoalsTest
{
    private const MissionIDTypeEnum Graviton = MissionIDTypeEnum.Quest003Mission03;
    private const MissionIDTypeEnum Star = MissionIDTypeEnum.Quest007Mission03;
    private const MissionIDTypeEnum BlackHole = MissionIDTypeEnum.Quest010Mission03;
    private const MissionIDTypeEnum Planet = MissionIDTypeEnum.Quest012Mission02;
    private const MissionIDTypeEnum Civilization = MissionIDTypeEnum.Quest015Mission02;

    [Theory]
    [InlineData("Build a Graviton", 0, false, false)]
    [InlineData("Unlock Atoms", 0, false, false, Graviton)]
    [InlineData("Build a Star", 4, false, false, Graviton)]
    [InlineData("Build a Central Black Hole", 4, false, false, Graviton, Star)]
    [InlineData("Build a II Population Star", 4, false, false, Graviton, Star, BlackHole, Planet)]
    [InlineData("Build First Planet", 4, true, false, Graviton, Star, BlackHole)]
    [InlineData("Create First Civilization", 4, true, false, Graviton, Star, BlackHole, Planet)]
    [InlineData("To be continued...", 4, true, false, Graviton, Star, BlackHole, Planet, Civilization)]
    [InlineData("Settle more planets", 4, true, true, Graviton, Star, BlackHole, Planet)]
    public void The_furthest_stage_that_was_reached_is_the_goal(
        string text, int claimed, bool hasStar, bool hasPeople, params MissionIDTypeEnum[] missions)
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        var list = game.Get<QuestMediator>().GetQuests();
        foreach (var quest in list.Take(claimed)) quest.Claimed = true;
        foreach (var mission in missions) game.Get<QuestMediator>().GetMissionByType(mission)!.IsCompleted = true;
        if (hasStar) game.Get<StarMediator>().GetDataFromSave().Add(new StarData { StarType = StructureTypeEnum.StarPopulationIIBlueStraggler });
        if (hasPeople) game.Get<CivilizationMediator>().GetDataFromSave().Add(new CivilizationData());
        Assert.Equal(text, game.Get<MainGoals>().Find().Text);
    }

    [Fact]
    public void The_story_goes_on_after_the_missions_that_are_left()
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        foreach (var mission in game.Get<QuestMediator>().GetQuests().SelectMany(static quest => quest.MissionDataList)) mission.IsCompleted = true;
        foreach (var quest in game.Get<QuestMediator>().GetQuests().SkipLast(1)) quest.Claimed = true;
        game.Get<StarMediator>().GetDataFromSave().Add(new StarData { StarType = StructureTypeEnum.StarPopulationIIBlueStraggler });
        Assert.Equal("", game.Get<MainGoals>().Find().Gain);
        game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest015Mission03)!.IsCompleted = false;
        Assert.Equal("The ending comes after \"Keep helping your peoples\"", game.Get<MainGoals>().Find().Gain);
    }

    [Fact]
    public void Each_mission_leads_on_while_the_goal_stays()
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        foreach (var mission in new[] { Graviton, Star, BlackHole, Planet }) game.Get<QuestMediator>().GetMissionByType(mission)!.IsCompleted = true;
        foreach (var quest in game.Get<QuestMediator>().GetQuests().Take(4)) quest.Claimed = true;
        game.Get<StarMediator>().GetDataFromSave().Add(new StarData { StarType = StructureTypeEnum.StarPopulationIIBlueStraggler });
        var reached = game.Get<MainGoals>().Find().Reached;
        Assert.Equal(6, reached);
        foreach (var mission in game.Get<QuestMediator>().GetQuests().TakeLast(3).SelectMany(static quest => quest.MissionDataList))
        {
            if (mission.MissionIDTypeEnum == Civilization) continue;
            mission.IsClaimed = true;
            Assert.InRange(game.Get<MainGoals>().Find().Reached, reached + 0.01f, 6.99f);
            reached = game.Get<MainGoals>().Find().Reached;
        }
    }
}
