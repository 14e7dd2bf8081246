namespace Quenvell.UI;

/// <summary>Lets the installer of a feature play effects over the interface.</summary>
public static class EffectBindings
{
    /// <summary>Plays an effect each time the signal is fired.</summary>
    public static void Effect<TSignal>(this Bindings bind, Action<FeatureEffects, TSignal> play) => bind.Given(new FeatureEffect(
        (signals, effects) => signals.Subscribe<TSignal>(signal => play(effects, signal), effects.Object.Lifetime)));
}

internal sealed record FeatureEffect(Action<SignalBus, FeatureEffects> Subscribe);
