namespace Quenvell.Screens;

/// <summary>The universe grows, from each level to the next.</summary>
public sealed class UniverseScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<RunningGame>();
        bind.Single<UniverseShowcase>();
    }
}
