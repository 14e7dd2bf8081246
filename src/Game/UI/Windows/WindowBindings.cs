namespace Quenvell.UI;

/// <summary>How a feature adds its windows to the game, in its installer.</summary>
public static class WindowBindings
{
    /// <summary>A window that <see cref="WindowSignal"/> shows and hides, made from a content file whose root has a <see cref="Window"/>.</summary>
    public static void Window(this Bindings bind, string file) => bind.Given(new WindowFile(file));

    /// <summary>A window that has a signal of its own as well.</summary>
    public static void Window<TSignal>(this Bindings bind, string file) where TSignal : WindowSignal
    {
        bind.Window(file);
        bind.WindowSignal<TSignal>();
    }

    /// <summary>One more signal that shows and hides the window that it names.</summary>
    public static void WindowSignal<TSignal>(this Bindings bind) where TSignal : WindowSignal => bind.Given<WindowRoute>(new WindowRoute<TSignal>());
}

internal sealed record WindowFile(string Key);

internal abstract class WindowRoute
{
    public abstract void Join(SignalBus signalBus, WindowsSystem windows, Lifetime owner);
}

internal sealed class WindowRoute<TSignal> : WindowRoute where TSignal : WindowSignal
{
    public override void Join(SignalBus signalBus, WindowsSystem windows, Lifetime owner) => signalBus.Subscribe<TSignal>(windows.OnWindowSignal, owner);
}
