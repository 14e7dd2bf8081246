namespace Quenvell.Screens;

/// <summary>What the player passes on their way between the regions of a sector.</summary>
public sealed class WaysideScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<SpaceScenery>();
        bind.Single<WaysideShowcase>();
    }
}
