/*
 * Brings the player to a structure, waits for its billboard and checks when it closes or what it
 * offers. FlyTo aims the camera so that the character, not the centre of the picture, arrives at
 * the structure. The tests wait with PlayUntil for the billboard, as the time until it appears
 * isn't fixed.
 */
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
        // The billboard must have been open first, or the check at the end would also pass for one
        // that never appeared.
        game.PlayUntil(() => billboard.ActiveInTree);

        // Each way ends the visit differently: by distance, by a journey to another layer, or by a
        // loss of health large enough to die.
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
        // The start is asserted inside the action, so that the station is known to work before the
        // player arrives.
        game.Do(() => Assert.True(game.Get<ResearchStationManager>().TryStart(game.Get<BlueprintManager>().GetBlueprintSO(BlueprintTypeEnum.Carbon12)!)));
        FlyTo(game, game.Get<StructureSitesSO>().Sites[StructureTypeEnum.ResearchStationStructure].Position);
        var billboard = game.Scene(SceneTypeEnum.UI).Find<Widget>("ResearchStationBillboardDiegetic");
        game.PlayUntil(() => billboard.ActiveInTree);
        Assert.True(billboard.Find("OpenButton")!.Active);
    }

    private static void FlyTo(PlayedGame game, Vector3 place)
    {
        // The character stands beside the centre of the camera, so this offset on the ground is
        // subtracted. Without it the camera would be over the place, but the character would be
        // next to it.
        game.Do(() => game.Get<CameraModel>().InvokeSetCameraPosition(place - PlayerCharacterMovementSystem.FromCameraCenter.Flat(), 1));
        game.Play(2);
    }
}
