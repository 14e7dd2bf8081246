namespace Quenvell.Tests;

public sealed class FieldFlightTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_click_on_a_field_leads_there_but_its_graviton_answers_first(bool hasGraviton)
    {
        using var world = new FieldsInWorld();
        var (game, field) = (world.Game, world.Field(HotSpotFieldTypeEnum.Gravity));
        if (hasGraviton) game.Do(() => game.Get<FieldAutomation>().Place(StructureTypeEnum.Graviton, field));
        world.FlyTo(field.Place + new Vector3(field.Radius * 2, 0, 0));
        var opened = game.Listen<GravitonOpenWindowSignal>();
        Assert.False(IsThere());

        game.Do(() => game.Get<InputAdapter>().SelectObject(new Ray(field.Place + new Vector3(0, 100, 0), -Vector3.UnitY)));
        game.Play(3);
        Assert.Equal((!hasGraviton, hasGraviton), (IsThere(), opened.Count > 0));

        bool IsThere() => Vector3.Distance(game.Get<PlayerManager>().GetPlayerPosition()!.Value with { Y = 0 }, field.Place) < 2;
    }
}
