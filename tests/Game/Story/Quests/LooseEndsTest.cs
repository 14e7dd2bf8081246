namespace Quenvell.Tests;

public sealed class LooseEndsTest
{
    [Fact]
    public void The_player_begins_with_something_to_do_instead_of_what_is_done_already()
    {
        using var game = new PlayedGame(new TestBindings(bind => bind.Given(new NewGameSO { ClaimedQuests = [.. Enum.GetValues<QuestTypeEnum>()] })));
        game.Build(StructureTypeEnum.ResearchStationStructure);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        foreach (var recipe in game.Get<BlueprintManager>().Blueprints) game.Fire(new BlueprintUnlockSignal(recipe.Type));
        var ends = game.Get<LooseEnds>();
        Assert.Equal(2, ends.FindAll().Count(ends.IsUnpaid));
        Assert.Equal(GameManagerSavableFlagKeysEnum.WasPaidForPeoples, ends.Find().Paid);
    }
}
