namespace Quenvell.Screens;

/// <summary>The running game with its HUD.</summary>
public sealed class HudScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<RunningGame>();
        bind.Single<HudShowcase>();
    }
}
