namespace Quenvell.Screens;

/// <summary>Every window of the game, one after another.</summary>
public sealed class WindowsScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Given(ThirdWeek.Beginning);
        bind.Single<RunningGame>();
        bind.Single<ThirdWeek>();
        bind.Single<WindowOpenings>();
        bind.Single<WindowsShowcase>();
    }
}
