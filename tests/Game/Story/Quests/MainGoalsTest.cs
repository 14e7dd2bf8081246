/*
 * Checks which text MainGoals gives at each stage of the story. The test starts from a new game
 * and writes the progress straight into the data of the mediators, with no play in between, then
 * reads the goal once.
 */
namespace Quenvell.Tests;

public sealed class MainGoalsTest
{
    private const MissionIDTypeEnum Graviton = MissionIDTypeEnum.Quest003Mission03;
    private const MissionIDTypeEnum Star = MissionIDTypeEnum.Quest007Mission03;
    private const MissionIDTypeEnum BlackHole = MissionIDTypeEnum.Quest010Mission03;
    private const MissionIDTypeEnum Planet = MissionIDTypeEnum.Quest012Mission02;
    private const MissionIDTypeEnum Civilization = MissionIDTypeEnum.Quest015Mission02;

    /// <summary>
    /// Missions alone do not settle the stage: with the same four missions completed, the goal is
    /// the star while hasStar is false and the first civilization once it is true.
    /// </summary>
    [Theory]
    [InlineData("Build a Graviton", 0, false)]
    [InlineData("Unlock Atoms", 0, false, Graviton)]
    [InlineData("Build a Star", 4, false, Graviton)]
    [InlineData("Build a Central Black Hole", 4, false, Graviton, Star)]
    [InlineData("Build a II Population Star", 4, false, Graviton, Star, BlackHole, Planet)]
    [InlineData("Build First Planet", 4, true, Graviton, Star, BlackHole)]
    [InlineData("Create First Civilization", 4, true, Graviton, Star, BlackHole, Planet)]
    [InlineData("To be continued...", 4, true, Graviton, Star, BlackHole, Planet, Civilization)]
    public void The_furthest_stage_that_was_reached_is_the_goal(
        string text, int claimed, bool hasStar, params MissionIDTypeEnum[] missions)
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        var list = game.Get<QuestMediator>().GetQuests();
        // Quests are claimed in the order of the list, so 4 means its first four.
        foreach (var quest in list.Take(claimed)) quest.Claimed = true;
        foreach (var mission in missions) game.Get<QuestMediator>().GetMissionByType(mission)!.IsCompleted = true;
        if (hasStar) game.Get<StarMediator>().GetDataFromSave().Add(new StarData { StarType = StructureTypeEnum.StarPopulationIIBlueStraggler });
        Assert.Equal(text, game.Get<MainGoals>().Find().Text);
    }
}
