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

    [Fact]
    public void Each_recipe_shows_how_much_of_it_the_player_owns()
    {
        using var shown = new ShownInterface();
        shown.Game.Pay(ResourceTypeEnum.Helium, 1200);
        shown.Open(WindowTypeEnum.FactoryWindow);
        Assert.Equal(["1.2k", "0"], Owned());
        shown.Game.Pay(ResourceTypeEnum.Carbon, 7);
        shown.Game.Tick();
        Assert.Equal(["1.2k", "7"], Owned());

        IEnumerable<string> Owned() =>
            shown.Find<Carousel>(WindowTypeEnum.FactoryWindow, "Cards").Children.Take(2).Select(static card => card.Find<Label>("Text").Text);
    }

    [Fact]
    public void The_window_always_opens_at_the_graviton_and_the_first_recipe()
    {
        using var shown = new ShownInterface();
        shown.Open(WindowTypeEnum.FactoryWindow);
        var window = shown.Game.FindWindow(WindowTypeEnum.FactoryWindow).Object;
        var (tabs, bench) = (window.GetInChildren<TabBar>()!, window.GetInChildren<Workbench>()!);
        var first = bench.InMiddle;
        shown.Game.Do(() => tabs.Select(1));
        shown.Game.Do(() => bench.Object.Find<Carousel>("Cards").Next());
        shown.Game.Play(1);
        Assert.NotEqual(first, bench.InMiddle);
        shown.Signal(WindowSignal.Close(WindowTypeEnum.FactoryWindow));
        shown.Open(WindowTypeEnum.FactoryWindow);
        Assert.Equal((0, first), (tabs.Selected, bench.InMiddle));
    }
}
