namespace Quenvell.MemoryGame.UI;

/// <summary>Shows on the building's label how many games the player has left.</summary>
public sealed class MemoryGameDiegeticController : SceneComponent
{
    [Content] private readonly Label _gamesLeft = null!;

    private MemoryGameManager _memoryGame = null!;
    private SignalBus _signalBus = null!;

    public void Init(MemoryGameManager memoryGame, SignalBus signalBus) => (_memoryGame, _signalBus) = (memoryGame, signalBus);

    protected override void Enabled()
    {
        _signalBus.Subscribe<MemoryGameChangeTicketValueSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    private void Refresh() => _gamesLeft.Text = $"Games Left: {_memoryGame.Tickets}";
}
