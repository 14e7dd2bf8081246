/*
 * Checks in the interface that a health upgrade bought by a wounded player lifts the maximum from
 * 100 to 125 and leaves the 60 they have.
 */
namespace Quenvell.Tests;

public sealed class HealthBarTest
{
    [Fact]
    public void An_upgrade_raises_only_the_maximum()
    {
        using var shown = new ShownInterface();
        var text = shown.Game.Scene(SceneTypeEnum.UI).Find<Label>("HealthText");
        shown.Game.Fire(new ChangePlayerHealthSignal { HealthValue = -40 });
        Assert.Equal("HP  60 / 100", text.Text);

        shown.Game.Pay(ResourceTypeEnum.Quark, 120);
        shown.Game.Do(() => shown.Game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.PlayerHealth));
        Assert.Equal("HP  60 / 125", text.Text);
    }
}
