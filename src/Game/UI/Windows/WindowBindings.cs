namespace Quenvell.UI;

/// <summary>Lets the installer of a feature add windows to the game.</summary>
public static class WindowBindings
{
    /// <summary>Adds a window that <see cref="WindowSignal"/> shows and hides. The root of the content file must have a <see cref="Window"/>.</summary>
    public static void Window(this Bindings bind, string file) => bind.Given(new WindowFile(file));

    /// <summary>Adds a window that also has a signal of its own.</summary>
    public static void Window<TSignal>(this Bindings bind, string file) where TSignal : WindowSignal
    {
        bind.Window(file);
        bind.WindowSignal<TSignal>();
    }

    /// <summary>Adds another signal that shows and hides the window that it names.</summary>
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
