namespace Quenvell.Screens;

/// <summary>Every window of the game, one after another, over the running game.</summary>
public sealed class WindowsScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<RunningGame>();
        bind.SingleWithInterfaces<WindowsShowcase>();
    }
}
