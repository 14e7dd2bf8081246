namespace Quenvell.MemoryGame.UI;

/// <summary>Shows on the building's label how many games the player has left.</summary>
public sealed class MemoryGameDiegeticController : SceneComponent
{
    [Content] private readonly Label _gamesLeft = null!;

    [Service] private readonly MemoryGameManager _memoryGame = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Enabled()
    {
        _signalBus.Subscribe<MemoryGameChangeTicketValueSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    private void Refresh() => _gamesLeft.Text = $"Games Left: {_memoryGame.Tickets}";
}
