namespace Quenvell.Screens;

/// <summary>All kinds of particles side by side.</summary>
public sealed class ParticlesScreen : IScreen
{
    public void Binds(Bindings bind) => bind.Single<ParticlesShowcase>();
}
