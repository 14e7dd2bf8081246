using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class SupplyAdviceTest
{
    [Fact]
    public void The_player_is_led_to_a_field_with_what_will_run_out_at_night()
    {
        using var game = new PlayedGame();
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.Atom));
        game.Play(1);
        var fields = game.Get<GenericFieldsManager>();
        var gluons = fields.GetHotSpots(LayerTypeEnum.Atom).First(static field => field.FieldType == HotSpotFieldTypeEnum.Magnetic);
        game.Automate(gluons);
        var needs = game.Get<NightSupplies>().Needs;
        Assert.Equal([Nucleon, Electron], needs.Keys.Order());

        var advice = game.Get<SupplyAdvice>();
        Assert.Null(advice.Find([])); // The player can't pay for anything.
        game.Pay(Quark, 10_000);
        game.Pay(Hydrogen, 10_000);
        game.Pay(Nucleon, needs[Nucleon]);
        game.Pay(Electron, needs[Electron] - 1);
        var lack = advice.Find([])!;
        Assert.Equal((Electron, LayerTypeEnum.Atom), (lack.Resource, lack.Field?.Layer));
        Assert.Equal(HotSpotFieldTypeEnum.Gravity, fields.GetHotSpots(LayerTypeEnum.Atom).Single(field => field.Place == lack.Field!.Value.Position).FieldType);

        Assert.Null(advice.Find([Electron])); // The report shows a gain of them, so a warning would contradict it.

        game.Pay(Electron, 1);
        Assert.Null(advice.Find([]));
    }
}
