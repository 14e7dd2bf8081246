namespace Quenvell.Tests;

public sealed class HealthTextTest
{
    [Fact]
    public void Damage_is_summed_up_until_the_player_is_healed_and_the_first_and_heavy_hits_name_their_cause()
    {
        using var flight = new PlayerInWorld();
        var text = flight.Game.Make<Canvas>("PlayerHealth/HealthText.xml").Find<Widget>("Change");
        var (sum, cause) = (text.Find<Label>("Sum"), text.Find<Label>("Cause"));
        Hurt(1);
        Assert.Equal((true, "Atoms hurt"), (cause.Active, cause.Text));
        flight.Game.Play(3);
        Hurt(2);
        Hurt(3);
        Assert.Equal(("-5", false, 1f), (sum.Text, cause.Active, text.Alpha));
        Hurt(4);
        Assert.Equal(("-9", true), (sum.Text, cause.Active));

        flight.Game.Play(3);
        Assert.Equal(0, text.Alpha);
        Hurt(1);
        Assert.Equal(("-1", false), (sum.Text, cause.Active));
        flight.Game.Fire(new ChangePlayerHealthSignal { HealthValue = -70 });
        Hurt(1);
        Assert.Equal((true, "Health is low!"), (cause.Active, cause.Text));

        flight.Game.Fire(new PlayerHealedSignal(40, 80, ResourceTypeEnum.Electron));
        flight.Game.Play(0.3);
        Assert.Equal(("<color=green>+40</color>", true, "for 80 Electrons"), (sum.Text, cause.Active, cause.Text));
        Hurt(1);
        Assert.Equal("-1", sum.Text);

        void Hurt(int damage)
        {
            flight.Game.Fire(new ReceivedDamageSignal(DamageSourceTypeEnum.Particle, damage));
            flight.Game.Play(0.3);
        }
    }
}
