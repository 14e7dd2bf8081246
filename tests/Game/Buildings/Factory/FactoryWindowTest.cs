namespace Quenvell.Tests;

/// <summary>What the factory's window tells about things that the player builds elsewhere.</summary>
public sealed class FactoryWindowTest
{
    [Fact]
    public void An_open_site_has_a_row_with_what_is_missing_and_the_way_there()
    {
        using var shown = new ShownInterface();
        var structures = shown.Game.Get<StructureManager>();
        structures.OpenSite(StructureTypeEnum.HadronColliderStructure);
        var price = structures.GetStructureResources(StructureTypeEnum.HadronColliderStructure);
        structures.GetDataFromSave(StructureTypeEnum.HadronColliderStructure)!.Resources[ResourceTypeEnum.Carbon] = price[ResourceTypeEnum.Carbon] - 100;
        shown.Signal(WindowSignal.Open(WindowTypeEnum.FactoryWindow));
        var row = shown.Game.FindWindow(WindowTypeEnum.FactoryWindow).Object.Find("Sites")!.Children
            .First(static row => row.Find<Label>("Name").Text == "Particle collider");
        Assert.Equal(
            [(ResourceTypeEnum.Carbon, 100), (ResourceTypeEnum.Nitrogen, price[ResourceTypeEnum.Nitrogen])],
            row.Find("Costs")!.GetInChildren<RequirementList>()!.Missing.Select(static cost => cost.Lack));
    }

    [Fact]
    public void The_amount_that_the_player_needs_leaves_out_what_they_have_already_ordered()
    {
        using var shown = new ShownInterface();
        var game = shown.Game;
        game.Pay(ResourceTypeEnum.Helium, 10_000);
        var orders = game.Get<ProductionOrders>();
        shown.Signal(new FactoryWindowSignal(orders.Find(ResourceTypeEnum.Carbon, 300)!));
        var bench = game.FindWindow(WindowTypeEnum.FactoryWindow).Object.GetInChildren<Workbench>()!;
        game.Do(() => bench.Chosen!(orders.Find(ResourceTypeEnum.Carbon, 300)!.Recipe, 100));
        game.Tick(20);
        var steps = bench.Object.Find("Amount")!.Find("Labels")!.Children;
        Assert.Contains("<color=Gold>×200 needed", steps.Select(static label => ((Label)label).Text));
        Assert.Equal(200, orders.Find(ResourceTypeEnum.Carbon, 300)?.Amount);
    }
}
