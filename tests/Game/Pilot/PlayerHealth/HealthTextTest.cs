/*
 * Checks the text that adds up damage, names its cause and gives way to healing.
 */
namespace Quenvell.Tests;

public sealed class HealthTextTest
{
    [Fact]
    public void Damage_is_summed_up_until_the_player_is_healed_and_names_its_cause()
    {
        using var flight = new PlayerInWorld();
        var text = flight.Game.Make<Canvas>("PlayerHealth/HealthText.xml").Find<Widget>("Change");
        var (sum, cause) = (text.Find<Label>("Sum"), text.Find<Label>("Cause"));
        Hurt(2);
        Hurt(3);
        Assert.Equal(("-5", "Helium hurts", 1f), (sum.Text, cause.Text, text.Alpha));

        // Three quiet seconds fade the text out and end the sum, so the next blow shows -1 and not
        // -6.
        flight.Game.Play(3);
        Assert.Equal(0, text.Alpha);
        Hurt(1);
        Assert.Equal("-1", sum.Text);
        // Lowers the health itself, so that the next small blow comes with the warning.
        flight.Game.Fire(new ChangePlayerHealthSignal { HealthValue = -70 });
        Hurt(1);
        Assert.Equal("Helium hurts: health is low!", cause.Text);

        flight.Game.Fire(new PlayerHealedSignal(40, 80, ResourceTypeEnum.Electron));
        flight.Game.Play(0.3);
        Assert.Equal(("<color=green>+40</color>", "for 80 electrons"), (sum.Text, cause.Text));
        // The healing is still in view here, yet the blow starts a new sum instead of being set
        // against the +40.
        Hurt(1);
        Assert.Equal("-1", sum.Text);

        void Hurt(int damage)
        {
            flight.Game.Fire(new ReceivedDamageSignal(DamageSourceTypeEnum.Particle, damage, ResourceTypeEnum.Helium));
            flight.Game.Play(0.3);
        }
    }
}
