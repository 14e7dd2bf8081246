/*
 * Checks that blows add up while the text is seen, and when their cause is named.
 */
namespace Quenvell.Tests;

public sealed class LossTextTest
{
    [Fact]
    public void Blows_are_summed_up_and_the_first_and_heavy_ones_name_their_cause()
    {
        using var flight = new PlayerInWorld();
        var text = flight.Game.Make<Canvas>("PlayerHealth/LossText.xml").Find<Widget>("Loss");
        var (sum, cause) = (text.Find<Label>("Sum"), text.Find<Label>("Cause"));
        Hurt(1);
        Assert.Equal((true, "Atoms hurt"), (cause.Active, cause.Text));
        flight.Game.Play(3);
        // 2 and 3 make 5 without a cause; the 4 that follows makes 9 and brings the cause back.
        Hurt(2);
        Hurt(3);
        Assert.Equal(("-5", false, 1f), (sum.Text, cause.Active, text.Alpha));
        Hurt(4);
        Assert.Equal(("-9", true), (sum.Text, cause.Active));

        flight.Game.Play(3);
        Assert.Equal(0, text.Alpha);
        Hurt(1);
        Assert.Equal(("-1", false), (sum.Text, cause.Active));
        // At low health even a blow of 1 names its cause, though the same blow just before did
        // not.
        flight.Game.Fire(new ChangePlayerHealthSignal { HealthValue = -70 });
        Hurt(1);
        Assert.Equal((true, "Health is low!"), (cause.Active, cause.Text));

        void Hurt(int damage)
        {
            flight.Game.Fire(new ReceivedDamageSignal(DamageSourceTypeEnum.Particle, damage));
            flight.Game.Play(0.3);
        }
    }
}
