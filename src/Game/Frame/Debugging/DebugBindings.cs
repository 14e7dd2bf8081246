namespace Quenvell.Game;

/// <summary>Adds buttons to the debug menu. Used in the installers of features.</summary>
public static class DebugBindings
{
    /// <summary>Adds a button that fires a signal.</summary>
    public static void Debug<TSignal>(this Bindings bind, string group, string text, Func<TSignal> signal) =>
        bind.Debug<SignalBus>(group, text, signalBus => signalBus.Fire(signal()));

    /// <summary>Adds a button that calls a service.</summary>
    public static void Debug<TService>(this Bindings bind, string group, string text, Action<TService> run) where TService : class =>
        bind.Given<DebugAction, TService>(service => new DebugAction(group, text, () => run(service.Value)));
}
