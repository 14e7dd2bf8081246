namespace Quenvell.Tests;

public sealed class LossTextTest
{
    [Fact]
    public void Blows_are_summed_up_and_a_heavy_loss_names_its_cause()
    {
        using var flight = new PlayerInWorld();
        var text = flight.Game.Make<Canvas>("PlayerHealth/LossText.xml").Find<Widget>("Loss");
        var (sum, cause) = (text.Find<Label>("Sum"), text.Find<Label>("Cause"));
        Hurt(2);
        Hurt(3);
        Assert.Equal(("-5", false, 1f), (sum.Text, cause.Active, text.Alpha));
        Hurt(4);
        Assert.Equal(("-9", true), (sum.Text, cause.Active));

        flight.Game.Play(3);
        Assert.Equal(0, text.Alpha);
        Hurt(1);
        Assert.Equal(("-1", false), (sum.Text, cause.Active));

        void Hurt(int damage)
        {
            flight.Game.Fire(new ReceivedDamageSignal(DamageSourceTypeEnum.Particle, damage));
            flight.Game.Play(0.3);
        }
    }
}
