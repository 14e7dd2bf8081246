namespace Quenvell.Tests;

public sealed class ArrivalHintTest
{
    [Fact]
    public void At_the_goal_the_quest_button_shows_what_to_press_and_the_flag_beside_it_opens_the_quests()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number]));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        game.Build(StructureTypeEnum.EntropyStructure);
        game.Pay(ResourceTypeEnum.Quark, 100);
        player.FlyTo(game.Get<StructureSitesSO>().Sites[StructureTypeEnum.EntropyStructure].Position);
        game.Play(3);
        var hud = game.Scene(SceneTypeEnum.UI);
        var quests = game.Get<WindowsModel>().GetWindow(WindowTypeEnum.QuestWindow)!;
        game.Press(hud.Find<Button>("QuestButton"));
        game.Play(5); // The player may look elsewhere first.
        Assert.Equal((true, false), (hud.Find<Button>("OpenVantorButton").Overlay is not null, quests.IsOpen));
        game.Press(hud.Find<Button>("AllQuestsButton"));
        Assert.True(quests.IsOpen);
    }
}
