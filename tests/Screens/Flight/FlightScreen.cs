namespace Quenvell.Screens;

/// <summary>The game as it is played, with a player who flies by himself.</summary>
public sealed class FlightScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<RunningGame>();
        bind.SingleWithInterfaces<FlightShowcase>();
    }
}
