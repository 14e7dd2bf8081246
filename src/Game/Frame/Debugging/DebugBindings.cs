namespace Quenvell.Game;

/// <summary>How a feature adds a button to the debug menu, in its installer.</summary>
public static class DebugBindings
{
    /// <summary>Fires a signal of the feature.</summary>
    public static void Debug<TSignal>(this Bindings bind, string group, string text, Func<TSignal> signal) =>
        bind.Debug<SignalBus>(group, text, signalBus => signalBus.Fire(signal()));

    /// <summary>Does something with a service.</summary>
    public static void Debug<TService>(this Bindings bind, string group, string text, Action<TService> run) where TService : class =>
        bind.Given<DebugAction>(new DebugAction<TService>(group, text, run));
}
