namespace Quenvell.Screens;

/// <summary>Every window that the guide explains while it is open, with what he says and what his lesson lights then.</summary>
public sealed class ExplainedWindowsScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Given(ThirdWeek.Beginning);
        bind.Single<RunningGame>();
        bind.Single<ThirdWeek>();
        bind.Single<WindowOpenings>();
        bind.SingleWithInterfaces<ExplainedWindowsShowcase>();
    }
}
