namespace Quenvell.Play;

/// <summary>"hurt 30" takes health from the player. The number "health" is what is left.</summary>
public sealed class PlayerHealthWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) =>
        words is ["hurt", var damage] ? Hurt(PlayScript.Count(damage)) : null;

    public Func<Application, double>? Number(ReadOnlySpan<string> words) =>
        words is ["health"] ? static game => game.Get<PlayerHealthManager>().CurrentPlayerHealth : null;

    private static ActStep Hurt(int damage) => new(play =>
    {
        var signals = play.View.Get<SignalBus>();
        signals.Fire(new ChangePlayerHealthSignal { HealthValue = -damage });
        signals.Fire(new ReceivedDamageSignal(DamageSourceTypeEnum.Particle, damage));
    });
}
