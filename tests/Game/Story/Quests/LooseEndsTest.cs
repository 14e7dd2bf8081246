namespace Quenvell.Tests;

public sealed class LooseEndsTest
{
    [Fact]
    public void What_was_done_before_the_story_ended_pays_at_once_and_the_way_leads_to_what_is_left()
    {
        using var game = new PlayedGame(new TestBindings(bind => bind.Given(new NewGameSO { ClaimedQuests = [.. Enum.GetValues<QuestTypeEnum>()] })));
        game.Build(StructureTypeEnum.ResearchStationStructure);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        foreach (var recipe in game.Get<BlueprintManager>().Blueprints) game.Fire(new BlueprintUnlockSignal(recipe.Type));
        var ends = game.Get<LooseEnds>();
        Assert.Equal(2, ends.FindAll().Count(ends.IsUnpaid));
        game.Play(2);
        Assert.Equal(ends.FindUnpaid()!.Name, game.Scene(SceneTypeEnum.UI).Find<Canvas>("Hud").Find("QuestButton")!.Find<Label>("TitleText").Text);
        Assert.Equal(GameManagerSavableFlagKeysEnum.WasPaidForPeoples, ends.Find().Paid);
    }
}
