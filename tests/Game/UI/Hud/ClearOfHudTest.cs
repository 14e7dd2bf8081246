/*
 * Shows three test labels among the billboards of the UI and checks that the HUD hides two of them
 * by their alpha.
 */
namespace Quenvell.Tests;

public sealed class ClearOfHudTest
{
    [Fact]
    public void A_label_of_the_world_is_out_of_sight_while_a_part_of_it_lies_behind_the_hud()
    {
        using var shown = new ShownInterface(new TestBindings(static bind => bind.Hud(HudPlaceEnum.Billboards, "Tests/UI/Hud/Labels.xml")));
        var labels = shown.Game.Scene(SceneTypeEnum.UI).Find("Labels")!;
        shown.Game.Play(0.5);
        Assert.Equal((0, 0, 1), (labels.Find<Widget>("Behind").Alpha, labels.Find<Widget>("BehindMenu").Alpha, labels.Find<Widget>("Beside").Alpha));

        // Without the left menu nothing covers this label any more, so it must come back by itself
        // within half a second.
        shown.Game.Scene(SceneTypeEnum.UI).Find("LeftMenu")!.Active = false;
        shown.Game.Play(0.5);
        Assert.Equal(1, labels.Find<Widget>("Behind").Alpha);
    }
}
