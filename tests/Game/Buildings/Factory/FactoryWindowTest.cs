namespace Quenvell.Tests;

/// <summary>What the factory's window tells about things that the player builds elsewhere.</summary>
public sealed class FactoryWindowTest
{
    [Fact]
    public void Planets_and_stars_are_under_way_and_the_next_one_to_be_finished_comes_first()
    {
        using var player = new PlayerInSpace();
        player.Game.Load(SceneTypeEnum.UI);
        player.BuildStar();
        player.Game.Get<PlanetMediator>().GetDataFromSave().Add(new PlanetData
        {
            UID = "planet", ParentUID = player.Game.Get<StarMediator>().GetFirstStarData()!.StarUID,
            StructureType = StructureTypeEnum.PlanetWater1, CurrentPlanetState = PlanetStateEnum.Build,
        });
        player.Game.Fire(new RegisterTimeSignal { UID = "planet", Id = CompletedActionTypeEnum.PlanetBuild, Duration = 3600 });
        player.Game.Fire(WindowSignal.Open(WindowTypeEnum.FactoryWindow));
        player.Game.Tick(20);
        var rows = player.Game.FindWindow(WindowTypeEnum.FactoryWindow).Object.Find("Elsewhere")!.GetAllInChildren<WorkRow>();
        Assert.Equal(["Explodes in 4m", "Ready in 1h"], rows.Select(static row => row.Object.Find<Label>("Note").Text));
    }

    [Fact]
    public void A_crew_at_home_waits_for_work_like_an_idle_machine()
    {
        using var shown = new ShownInterface();
        shown.Signal(WindowSignal.Open(WindowTypeEnum.FactoryWindow));
        var waiting = shown.Game.FindWindow(WindowTypeEnum.FactoryWindow).Object.Find("Idle")!.GetInChildren<KeptPromise>()!;
        Assert.Equal("Your crew is at home", waiting.Object.Find<Label>("Name").Text);
    }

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
