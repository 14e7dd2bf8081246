namespace Quenvell.Screens;

/// <summary>All kinds of planets, as the player sees them from beside them.</summary>
public sealed class PlanetsScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<SpaceScenery>();
        bind.Single<PlanetsShowcase>();
    }
}
