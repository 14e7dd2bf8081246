namespace Quenvell.Screens;

/// <summary>Everything that the interface consists of on one board: colours, type, buttons with their states, gauges, icons and elements.</summary>
public sealed class InterfaceKitScreen : IScreen
{
    public void Binds(Bindings bind) => bind.Single<InterfaceKitShowcase>();
}
