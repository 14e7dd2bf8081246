namespace Quenvell.Screens;

/// <summary>A window with a missing resource over the running game; its button closes it and it comes back.</summary>
public sealed class WindowScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<RunningGame>();
        bind.SingleWithInterfaces<WindowShowcase>();
    }
}
