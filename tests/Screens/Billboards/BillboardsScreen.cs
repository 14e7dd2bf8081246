namespace Quenvell.Screens;

/// <summary>A billboard with a timer.</summary>
public sealed class BillboardsScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<RunningGame>();
        bind.Single<BillboardsShowcase>();
    }
}
