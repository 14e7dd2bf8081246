/*
 * Follows one label from the resources that its site still lacks to the stage of the star that is
 * built there.
 */
namespace Quenvell.Tests;

public sealed class StarLabelsTest
{
    [Fact]
    public void A_label_tells_what_a_site_needs_and_then_the_stage_of_its_star()
    {
        using var player = new PlayerInSpace();
        player.Configure(player.Region);
        var labels = player.Game.Make<SceneObject>("SolarSystems/SimplifiedSolarSystemDiegetics.xml");
        player.FlyTo(new Vector3(0, 0, 900));
        player.Game.Play(1);
        var site = player.Sites[0];
        // Counts as already delivered: the first label must show the hydrogen price less 50, while
        // helium keeps its full price. The 1.2 seconds give the label time to refresh.
        site.Resources[ResourceTypeEnum.Hydrogen] = 50;
        player.Game.Play(1.2);
        var price = player.Game.Get<StructureManager>().GetStructureResources(site.StructureType);
        Assert.Equal(
            (NumberUtils.ToShortScale(price[ResourceTypeEnum.Hydrogen] - 50), NumberUtils.ToShortScale(price[ResourceTypeEnum.Helium])),
            (labels.Find<Label>("FirstResourceToBuild").Text, labels.Find<Label>("SecondResourceToBuild").Text));

        // Far more than the site asks for, so the building begins and the label changes over to
        // star type and stage.
        player.Deliver(site.WorldPosition, 10_000, 10_000);
        player.Game.Play(1);
        Assert.Equal(("Star pop III", "State: <color=green>Build</color>"), (labels.Find<Label>("StarType").Text, labels.Find<Label>("StarLifeStage").Text));
    }
}
