namespace Quenvell.Play;

/// <summary>"hurt 30" takes health from the player. The number "health" is what is left.</summary>
public sealed class PlayerHealthWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) =>
        words is ["hurt", var damage] ? new HurtStep(int.Parse(damage, System.Globalization.CultureInfo.InvariantCulture)) : null;

    public Func<Application, double>? Number(ReadOnlySpan<string> words) =>
        words is ["health"] ? static game => game.Get<PlayerHealthManager>().CurrentPlayerHealth : null;

    private sealed class HurtStep(int damage) : IPlayStep
    {
        public bool IsDone(Playthrough play)
        {
            var signals = play.View.Get<SignalBus>();
            signals.Fire(new ChangePlayerHealthSignal { HealthValue = -damage });
            signals.Fire(new ReceivedDamageSignal(DamageSourceTypeEnum.Particle, damage));
            return true;
        }
    }
}
