namespace Quenvell.Screens;

/// <summary>All types of stars and remnants.</summary>
public sealed class StarsScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<SpaceScenery>();
        bind.Single<StarsShowcase>();
    }
}
