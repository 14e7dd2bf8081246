namespace Quenvell.Tests;

public sealed class FactoryWindowTest
{
    [Fact]
    public void A_graviton_is_placed_from_the_window_once_the_player_has_its_price()
    {
        using var shown = new ShownInterface();
        shown.Open(WindowTypeEnum.FactoryWindow);
        var button = shown.Game.FindWindow(WindowTypeEnum.FactoryWindow).Object.Find("Graviton")!.Find<Button>("Button");
        Assert.False(button.Interactable);
        shown.Game.Pay(shown.Game.Get<StructureManager>().GetStructureResources(StructureTypeEnum.Graviton));
        shown.Game.Play(1);
        shown.Press(button);
        Assert.Equal((false, true), (shown.IsOpen(WindowTypeEnum.FactoryWindow), shown.IsOpen(WindowTypeEnum.StructurePlacementWindow)));
    }

    [Fact]
    public void A_graviton_cannot_be_chosen_before_the_quest_for_it()
    {
        using var shown = new ShownInterface(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number]));
        shown.Game.Pay(shown.Game.Get<StructureManager>().GetStructureResources(StructureTypeEnum.Graviton));
        shown.Open(WindowTypeEnum.FactoryWindow);
        var card = shown.Game.FindWindow(WindowTypeEnum.FactoryWindow).Object.Find("Graviton")!;
        Assert.Equal((false, "Locked by quest"), (card.Find<Button>("Button").Active, card.Find<Label>("InsteadText").Text));
    }
}
