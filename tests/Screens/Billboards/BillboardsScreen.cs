namespace Quenvell.Screens;

/// <summary>What stands over and on the ground: a billboard with a timer, labels on the floor.</summary>
public sealed class BillboardsScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<RunningGame>();
        bind.SingleWithInterfaces<BillboardsShowcase>();
    }
}
