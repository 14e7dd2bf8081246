/*
 * Clicks on a gravity field from two radii away and checks that either the pilot flies there or
 * the graviton's window opens, never both. The window needs a graviton and free buttons.
 */
namespace Quenvell.Tests;

public sealed class FieldFlightTest
{
    [Theory]
    [InlineData(false, false, false)]
    [InlineData(true, false, true)]
    [InlineData(true, true, false)]
    public void A_click_on_a_field_leads_there_unless_its_graviton_may_open_its_window(bool hasGraviton, bool isPlacing, bool opensWindow)
    {
        using var world = new FieldsInWorld();
        var (game, field) = (world.Game, world.Field(HotSpotFieldTypeEnum.Gravity));
        if (hasGraviton) game.Do(() => game.Get<FieldAutomation>().Place(StructureTypeEnum.Graviton, field));
        world.FlyTo(field.Place + new Vector3(field.Radius * 2, 0, 0));
        var opened = game.Listen<GravitonOpenWindowSignal>();
        if (isPlacing) game.Get<PlayerHolds>().Take("placing", PlayerHoldEnum.Buttons);
        Assert.False(IsThere());

        // The ray points straight down from 100 units above the middle of the field.
        game.Do(() => game.Get<InputAdapter>().SelectObject(new Ray(field.Place + new Vector3(0, 100, 0), -Vector3.UnitY)));
        game.Play(3);
        Assert.Equal((!opensWindow, opensWindow), (IsThere(), opened.Count > 0));

        // Height is ignored, so only the distance on the ground counts.
        bool IsThere() => Vector3.Distance(game.Get<PlayerManager>().GetPlayerPosition()!.Value with { Y = 0 }, field.Place) < 2;
    }
}
