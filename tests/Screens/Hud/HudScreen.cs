namespace Quenvell.Screens;

/// <summary>The running game with everything around its picture.</summary>
public sealed class HudScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<RunningGame>();
        bind.SingleWithInterfaces<HudShowcase>();
    }
}
