/*
 * Checks the rows of the upgrades window by pressing their buttons and reading their labels. The
 * configuration gives most upgrades three entries with a tachyon at the end, for the wording and
 * prices of one row, and the collect radius seven cheap ones for quick presses. The first test
 * presses through the interface helper; the second feeds raw pointer events to the host to control
 * how they fall into frames.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class UpgradesWindowTest : IDisposable
{
    private readonly ShownInterface _interface = new(new TestBindings(bind => bind.Given(new UpgradesConfigurationSO
    {
        Upgrades = Enum.GetValues<UpgradeTypeEnum>().ToDictionary(type => type, type => type == UpgradeTypeEnum.CollectRadius
            ? new UpgradeConfigurationSO
            {
                AdvanceLevelCosts = [0, 1, 2, 3, 4, 5, 6],
                NextLevelBoostValues = [1, 2, 3, 4, 5, 6, 7],
                NextLevelTachyonValues = [0, 0, 0, 0, 0, 0, 0],
            }
            : new UpgradeConfigurationSO
            {
                AdvanceLevelCosts = [0, 50, 120],
                NextLevelBoostValues = [2, 2.3f, 4.5f],
                NextLevelTachyonValues = [0, 0, 1],
            }),
    })));

    private PlayedGame Game => _interface.Game;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void A_row_sells_one_level_after_the_other()
    {
        var row = _interface.Find<SceneObject>(WindowTypeEnum.UpgradesWindow, "FlyingSpeed");
        var button = row.Find<Button>("CreateButton");
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Expect("Level: 0/2", "Increase your Flying Speed from <color=#FF8D5F>2</color> to <color=#00FF00>2.3</color>", "50", null);

        // The button follows the wallet, and further clicks buy no more than the wallet covers.
        Game.Pay(Quark, 60);
        Game.Tick();
        Assert.True(button.Interactable);
        // The first press takes 50 of the 60 quarks; the 10 left don't cover the 120 of the next
        // level, so the other four do nothing.
        for (var click = 0; click < 5; click++) _interface.Press(button);
        Assert.Equal(10, Game.Owned(Quark));
        Expect("Level: 1/2", "Increase your Flying Speed from <color=#FF8D5F>2.3</color> to <color=#00FF00>4.5</color>", "120", "1");

        Game.Pay(Quark, 110);
        // 10 and 110 make exactly 120, but without a tachyon the button stays off.
        Game.Tick();
        Assert.False(button.Interactable);
        Game.Pay(Tachyon, 1);
        Game.Play(0.3); // A quicker press would be meant for the level before, which cost no tachyons.
        _interface.Press(button);
        Assert.Equal((0, 0), (Game.Owned(Quark), Game.Owned(Tachyon)));
        // At the top the row still shows the last quark price, while the tachyon price is hidden.
        Expect("Level: 2/2", "You have reached your maximum level upgrade", "120", null);

        // Called only when nothing can be bought, for want of money or of a further level, so the
        // button must be off each time.
        void Expect(string level, string description, string quarks, string? tachyons)
        {
            Assert.False(button.Interactable);
            Assert.Equal(
                (level, description, quarks, tachyons),
                (Shown("UpgradeLevel"), Shown("UpgradeDescription"), Shown("UpgradeCost"), Shown("UpgradeTachyonCost")));
        }

        // Null stands for a label that is missing or hidden, as the tachyon price is when none is
        // due.
        string? Shown(string label) => row.Find(label) is Label { ActiveInTree: true } seen ? seen.Text : null;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    public void Five_quick_presses_buy_five_levels_however_slowly_the_game_is_drawn(int ticksEachFrame)
    {
        // Five levels cost 1 + 2 + 3 + 4 + 5 = 15. Money and a sixth level remain, so a press
        // counted twice would show as well as a lost one.
        Game.Pay(Quark, 100);
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Game.Tick(20);
        // Read once the window has had time to settle, as the events below use this fixed point.
        var place = _interface.Find<SceneObject>(WindowTypeEnum.UpgradesWindow, "CollectRadius").Find<Button>("CreateButton").ScreenBox.Centre;
        // Events are handed over at their tick, but the game only runs at the end of a frame. With
        // 12 ticks to a frame, the first one gets two whole clicks at once, at 0 to 3 and 7 to 10,
        // and the press at 21 is released a frame later.
        for (var tick = 0; tick < 60; tick++)
        {
            if (tick is 0 or 7 or 14 or 21 or 28) Game.Host.Give(new InputEvent(InputEventKind.PointerDown, Key.MouseLeft, place));
            if (tick is 3 or 10 or 17 or 24 or 31) Game.Host.Give(new InputEvent(InputEventKind.PointerUp, Key.MouseLeft, place));
            if ((tick + 1) % ticksEachFrame == 0) Game.Tick(ticksEachFrame);
        }

        Assert.Equal(5, Game.Get<UpgradesManager>().GetUpgradeLevel(UpgradeTypeEnum.CollectRadius));
    }
}
