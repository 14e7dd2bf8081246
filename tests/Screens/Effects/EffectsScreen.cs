namespace Quenvell.Screens;

/// <summary>Specks of light that rise in the world, and pictures that fly from there to a place on the screen.</summary>
public sealed class EffectsScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<GroundPainter>();
        bind.Single<EffectsShowcase>();
    }
}
