namespace Quenvell.Screens;

/// <summary>Signs over and on the ground: a billboard with a timer, and labels.</summary>
public sealed class BillboardsScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<RunningGame>();
        bind.SingleWithInterfaces<BillboardsShowcase>();
    }
}
