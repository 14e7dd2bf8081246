namespace Quenvell.Screens;

/// <summary>Every window that the guide explains while it is open, with the text and the highlights of the lesson.</summary>
public sealed class ExplainedWindowsScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Given(ThirdWeek.Beginning);
        bind.Single<RunningGame>();
        bind.Single<ThirdWeek>();
        bind.Single<WindowOpenings>();
        bind.Single<ExplainedWindowsShowcase>();
    }
}
