using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class UpgradesWindowTest : IDisposable
{
    private readonly ShownInterface _interface = new(new TestBindings(bind => bind.Given(new UpgradesConfigurationSO
    {
        Upgrades = Enum.GetValues<UpgradeTypeEnum>().ToDictionary(type => type, _ => new UpgradeConfigurationSO
        {
            AdvanceLevelCosts = [0, 50, 120],
            NextLevelBoostValues = [2, 2.3f, 4.5f],
            NextLevelTachyonValues = [0, 0, 1],
        }),
    })));

    private PlayedGame Game => _interface.Game;

    public void Dispose() => _interface.Dispose();

    [Theory]
    [InlineData(250, 0, 200)]
    [InlineData(250, 300, 250)]
    [InlineData(249, 0, 249)]
    public void A_held_button_buys_cheap_levels_until_the_player_moves_the_pointer_away(int owned, float away, int left)
    {
        Game.Pay(Quark, owned);
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Game.Play(1);
        var place = _interface.Find<SceneObject>(WindowTypeEnum.UpgradesWindow, "FlyingSpeed").Find<Button>("CreateButton").ScreenBox.Centre;
        Game.Host.Give(new InputEvent(InputEventKind.PointerDown, Key.MouseLeft, place));
        Game.Tick();
        Game.Host.Give(new InputEvent(InputEventKind.PointerMove, Position: place - new Vector2(away, 0)));
        Game.Play(1);
        Assert.Equal(left, Game.Owned(Quark));
    }

    [Fact]
    public void A_row_sells_one_level_after_the_other()
    {
        var row = _interface.Find<SceneObject>(WindowTypeEnum.UpgradesWindow, "FlyingSpeed");
        var button = row.Find<Button>("CreateButton");
        var mark = Game.Scene(SceneTypeEnum.UI).Find("UpgradesButton")!.Find("Mark")!;
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Expect("Level: 0/2", "100% → 115%", "50", null);

        // The button follows the wallet, and further clicks buy no more than the wallet covers.
        Game.Pay(Quark, 60);
        Game.Tick();
        Assert.Equal((false, true), (mark.Active, button.Interactable));
        for (var click = 0; click < 5; click++) _interface.Press(button);
        Assert.Equal(10, Game.Owned(Quark));
        Expect("Level: 1/2", "115% → 225%", "120", "1");

        Game.Pay(Quark, 110);
        Game.Tick();
        Assert.False(button.Interactable);

        // The mark stays until the player has looked.
        Game.Fire(WindowSignal.Close(WindowTypeEnum.UpgradesWindow));
        Game.Pay(Tachyon, 1);
        Game.Tick();
        Assert.True(mark.Active);
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Game.Tick();
        Assert.False(mark.Active);
        _interface.Press(button); // Asks, since it is the last tachyon.
        _interface.Press(button);
        Assert.Equal((0, 0), (Game.Owned(Quark), Game.Owned(Tachyon)));
        Assert.Equal(
            ("Level: 2/2", "225%", "You have reached your maximum level upgrade", null, null),
            (Shown("UpgradeLevel"), Shown("Now"), Shown("UpgradeDescription"), Shown("Next"), Shown("UpgradeCost")));

        void Expect(string level, string gain, string quarks, string? tachyons)
        {
            Assert.Equal((false, false), (mark.Active, button.Interactable));
            Assert.Equal(
                (level, gain, null, quarks, tachyons),
                (Shown("UpgradeLevel"), $"{Shown("Now")} → {Shown("Next")}", Shown("UpgradeDescription"), Shown("UpgradeCost"), Shown("UpgradeTachyonCost")));
        }

        string? Shown(string label) => row.Find(label) is Label { ActiveInTree: true } seen ? seen.Text : null;
    }
}
