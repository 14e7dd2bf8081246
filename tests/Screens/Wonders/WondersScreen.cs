namespace Quenvell.Screens;

/// <summary>The sights in the background, one after another.</summary>
public sealed class WondersScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<RunningGame>();
        bind.Single<WondersShowcase>();
    }
}
