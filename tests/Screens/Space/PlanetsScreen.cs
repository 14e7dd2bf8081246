namespace Quenvell.Screens;

/// <summary>All kinds of planets as somebody sees them who hovers beside them.</summary>
public sealed class PlanetsScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<SpaceScenery>();
        bind.SingleWithInterfaces<PlanetsShowcase>();
    }
}
