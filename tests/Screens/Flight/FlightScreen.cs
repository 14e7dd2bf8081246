namespace Quenvell.Screens;

/// <summary>The running game with a player who flies automatically.</summary>
public sealed class FlightScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<RunningGame>();
        bind.Single<FlightShowcase>();
    }
}
