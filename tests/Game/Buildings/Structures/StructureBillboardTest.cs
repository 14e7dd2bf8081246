namespace Quenvell.Tests;

/// <summary>Billboards appear and disappear with their buildings, and offer what these sell.</summary>
public sealed class StructureBillboardTest
{
    private static readonly StructureTypeEnum Horizon = StructureTypeEnum.PlayableAreaStructure;

    [Theory]
    [InlineData("fly")]
    [InlineData("travel")]
    [InlineData("die")]
    public void The_billboard_closes_when_the_player_leaves_or_dies(string way)
    {
        using var game = PlayedGame.FromTitle();
        game.Do(() => game.Get<StructureManager>().OpenSite(Horizon));
        game.Pay(ResourceTypeEnum.Nitrogen, 100);
        game.Pay(ResourceTypeEnum.StarCore, 10);
        FlyTo(game, game.Get<StructureSitesSO>().Sites[Horizon].Position);
        var billboard = game.Scene(SceneTypeEnum.UI).Find<Widget>("PlayableAreaBillboard");
        game.PlayUntil(() => billboard.ActiveInTree);

        if (way == "fly") FlyTo(game, Vector3.Zero);
        else if (way == "travel") game.Fire(new WormholeSignal { LayerToSwitch = LayerTypeEnum.Atom, IsNextLayer = true });
        else game.Fire(new ChangePlayerHealthSignal { HealthValue = -1000 });
        game.Play(3);
        Assert.False(billboard.Active);
    }

    [Fact]
    public void The_research_station_can_be_opened_while_it_works()
    {
        using var game = PlayedGame.FromTitle();
        game.Build(StructureTypeEnum.ResearchStationStructure);
        game.Show(LayerTypeEnum.Atom);
        game.Pay(ResourceTypeEnum.Helium, 300);
        game.Do(() => Assert.True(game.Get<ResearchStationManager>().TryStart(game.Get<BlueprintManager>().GetBlueprintSO(BlueprintTypeEnum.Carbon12)!)));
        FlyTo(game, game.Get<StructureSitesSO>().Sites[StructureTypeEnum.ResearchStationStructure].Position);
        var billboard = game.Scene(SceneTypeEnum.UI).Find<Widget>("ResearchStationBillboardDiegetic");
        game.PlayUntil(() => billboard.ActiveInTree);
        Assert.True(billboard.Find("OpenButton")!.Active);
    }

    [Fact]
    public void A_site_is_seen_beside_the_billboard_of_the_field_below_it_and_silent_while_the_player_is_there()
    {
        using var game = PlayedGame.FromTitle();
        game.Do(() => game.Get<StructureManager>().OpenSite(StructureTypeEnum.EntropyStructure));
        var site = game.Get<StructureSitesSO>().Sites[StructureTypeEnum.EntropyStructure].Position;
        var below = site - 60 * CameraGround.Ahead;
        FlyTo(game, game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP)
            .Where(static field => field.FieldType == HotSpotFieldTypeEnum.Gravity).MinBy(field => Vector3.Distance(field.Place, below))!.Place);
        game.Play(2);
        var billboard = game.Get<OpenBillboards>();
        var labels = game.Get<PlacedLabels>();
        Assert.True(billboard.AreAnyOpen);
        Assert.False(billboard.IsAnyOver(Box.Around(game.Get<Stage>().Main!.View.ToScreen(site), 40, 40)));
        Assert.Null(labels.FindTelling(site));
        FlyTo(game, site);
        Assert.Equal(1, labels.FindTelling(site)?.Alpha);
    }

    [Fact]
    public void The_label_of_a_site_at_the_lower_edge_of_the_screen_stands_over_it()
    {
        using var game = PlayedGame.FromTitle();
        game.Do(() => game.Get<StructureManager>().OpenSite(StructureTypeEnum.EntropyStructure));
        var site = game.Get<StructureSitesSO>().Sites[StructureTypeEnum.EntropyStructure].Position;
        FlyTo(game, site + 25 * CameraGround.Ahead - 35 * CameraGround.Right);
        Assert.InRange(game.Get<PlacedLabels>().FindTelling(site)!.ScreenBox.Bottom, 0, game.Get<Stage>().Main!.View.ToScreen(site).Y);
    }

    [Fact]
    public void After_the_dice_have_rolled_the_structure_is_not_named_twice()
    {
        using var game = PlayedGame.FromTitle();
        game.Do(() => game.Get<StructureManager>().OpenSite(StructureTypeEnum.EntropyStructure));
        game.PayEach(10_000, ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon, ResourceTypeEnum.Tachyon);
        FlyTo(game, game.Get<StructureSitesSO>().Sites[StructureTypeEnum.EntropyStructure].Position);
        var billboard = game.Scene(SceneTypeEnum.UI).GetInChildren<EntropyBillboardDiegetic>()!.Widget;
        game.PlayUntil(() => billboard.IsVisible);
        game.Play(1);
        game.Do(game.Get<EntropyManager>().Claim);
        Assert.False(billboard.IsVisible);
        while (!billboard.IsVisible) game.Tick();
        for (var i = 0; i < 10; i++, game.Tick()) Assert.False(game.Get<PlacedLabels>().HasTitle("Entropy structure"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(22)]
    public void A_hurt_player_reads_the_price_of_healing_wherever_the_med_pod_opens(float before)
    {
        using var game = PlayedGame.FromTitle();
        game.Build(StructureTypeEnum.HealingStructure);
        game.Show(LayerTypeEnum.Atom);
        game.Fire(new ChangePlayerHealthSignal { HealthValue = -30 });
        var pod = game.Get<StructureSitesSO>().Sites[StructureTypeEnum.HealingStructure].Position;
        FlyTo(game, pod - before * CameraGround.Ahead);
        Assert.Equal(1, game.Get<PlacedLabels>().FindTelling(pod)?.Alpha);
    }

    [Fact]
    public void A_player_beside_the_med_pod_does_not_push_its_label_away()
    {
        using var game = PlayedGame.FromTitle();
        game.Build(StructureTypeEnum.HealingStructure);
        game.Show(LayerTypeEnum.Atom);
        game.Fire(new ChangePlayerHealthSignal { HealthValue = -30 });
        var pod = game.Get<StructureSitesSO>().Sites[StructureTypeEnum.HealingStructure].Position;
        FlyTo(game, pod - 24 * CameraGround.Ahead + 18 * CameraGround.Right);
        var label = game.Get<PlacedLabels>().FindTelling(pod)!.ScreenBox;
        Assert.False(label.Meets(game.Get<PlayerOnScreen>().Body));
        Assert.InRange(label.Y - game.Get<Stage>().Main!.View.ToScreen(pod).Y, 0, 200);
    }

    [Fact]
    public void Seen_from_afar_the_label_of_the_med_pod_stays_close_to_it_when_the_arrow_leads_there()
    {
        using var game = PlayedGame.FromTitle();
        game.Build(StructureTypeEnum.HealingStructure);
        game.Show(LayerTypeEnum.Atom);
        game.Fire(new ChangePlayerHealthSignal { HealthValue = 3 - game.Get<PlayerHealthManager>().CurrentPlayerHealth });
        game.Pay(ResourceTypeEnum.Electron, 1000);
        game.Fire(new ZoomSignal { StartValue = 150, EndValue = 320, Duration = 0.1f });
        game.Play(5);
        var pod = game.Get<StructureSitesSO>().Sites[StructureTypeEnum.HealingStructure].Position;
        Assert.InRange(game.Get<PlacedLabels>().FindTelling(pod)!.ScreenBox.Y - game.Get<Stage>().Main!.View.ToScreen(pod).Y, 0, 80);
    }

    private static void FlyTo(PlayedGame game, Vector3 place)
    {
        game.Do(() => game.Get<CameraModel>().InvokeSetCameraPosition(place - PlayerCharacterMovementSystem.FromCameraCenter.Flat(), 1));
        game.Play(2);
    }
}
