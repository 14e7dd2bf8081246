namespace Quenvell.Tests;

public sealed class HealthBarTest
{
    [Fact]
    public void Shows_at_once_how_much_more_health_an_upgrade_allows()
    {
        using var shown = new ShownInterface();
        var text = shown.Game.Scene(SceneTypeEnum.UI).Find<Label>("HealthText");
        Assert.Equal("HP  100 / 100", text.Text);

        shown.Game.Pay(ResourceTypeEnum.Quark, 120);
        shown.Game.Do(() => shown.Game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.PlayerHealth));
        Assert.Equal("HP  100 / 125", text.Text);
    }
}
