namespace Quenvell.Tests;

public sealed class HealthBarTest
{
    [Fact]
    public void The_bar_and_its_upgrade_appear_with_the_first_atom_that_hurts()
    {
        using var shown = new ShownInterface(BegunStory.Nothing);
        var bar = shown.Game.Scene(SceneTypeEnum.UI).Find("HealthBar")!;
        var upgrade = shown.Find<Widget>(WindowTypeEnum.UpgradesWindow, "PlayerHealth");
        Assert.Equal((false, false), (bar.Active, upgrade.Active));
        shown.Game.Carry(ResourceTypeEnum.Hydrogen, 1);
        Assert.Equal((true, true), (bar.Active, upgrade.Active));
    }

    [Fact]
    public void An_upgrade_fills_the_health_that_it_adds()
    {
        using var shown = new ShownInterface();
        var text = shown.Game.Scene(SceneTypeEnum.UI).Find<Label>("HealthText");
        shown.Game.Fire(new ChangePlayerHealthSignal { HealthValue = -40 });
        Assert.Equal("HP  60 / 100", text.Text);

        shown.Game.Pay(ResourceTypeEnum.Quark, 120);
        shown.Game.Do(() => shown.Game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.PlayerHealth));
        Assert.Equal("HP  85 / 125", text.Text);
    }
}
