namespace Quenvell.Screens;

/// <summary>A window with a missing resource over the plasma; its button closes it and it comes back.</summary>
public sealed class WindowScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        new PlasmaScreen().Binds(bind);
        bind.SingleWithInterfaces<WindowShowcase>();
    }
}
