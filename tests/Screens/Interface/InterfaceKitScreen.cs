namespace Quenvell.Screens;

/// <summary>All that the interface is made of on one board: colours, type, buttons with their states, gauges, icons and elements.</summary>
public sealed class InterfaceKitScreen : IScreen
{
    public void Binds(Bindings bind) => bind.SingleWithInterfaces<InterfaceKitShowcase>();
}
