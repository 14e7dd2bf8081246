using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class MainButtonTest
{
    [Fact]
    public void Space_feeds_the_field_beside_the_player_unless_a_window_covers_it()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        var field = world.Field(HotSpotFieldTypeEnum.Magnetic);
        game.Pay(Quark, field.ParticlesCapacity);
        world.FlyTo(field);
        game.Play(1);
        game.Fire(WindowSignal.Open(WindowTypeEnum.GameSettingsWindow));
        game.Play(1);
        Type(game, Key.Space);
        Assert.Equal(HotSpotFieldStateEnum.DeliveryResources, field.FieldState);

        game.Fire(new CloseAllWindowsSignal());
        game.Play(1);
        Type(game, Key.Space);
        Assert.Equal(HotSpotFieldStateEnum.Production, field.FieldState);
    }

    [Fact]
    public void The_first_press_of_a_key_only_chooses_what_costs_something()
    {
        using var ui = new ShownInterface();
        ui.Game.Pay(Quark, 100_000);
        ui.Game.Pay(Nucleon, 100_000);
        ui.Open(WindowTypeEnum.EquationWindow);
        var before = Owned();
        Type(ui.Game, Key.Enter);
        Assert.Equal(before, Owned());
        Type(ui.Game, Key.Enter);
        Assert.True(Owned() < before);

        double Owned() => ui.Game.Owned(Quark) + ui.Game.Owned(Nucleon);
    }

    [Fact]
    public void A_key_buys_no_upgrade_that_no_mission_asks_for()
    {
        using var ui = new ShownInterface();
        ui.Game.Pay(Quark, 100_000);
        ui.Open(WindowTypeEnum.UpgradesWindow);
        for (var i = 0; i < 3; i++) Type(ui.Game, Key.Space);
        Assert.Equal(100_000, ui.Game.Owned(Quark));
    }

    private static void Type(PlayedGame game, Key key)
    {
        game.Host.Give(new InputEvent(InputEventKind.KeyDown, key));
        game.Tick(2);
        game.Host.Give(new InputEvent(InputEventKind.KeyUp, key));
        game.Tick(2);
    }
}
