namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the level and the points of a run, and with each bonus where it comes from.</summary>
public sealed class MemoryGameUIContainerController : SceneComponent
{
    [Content] private readonly Widget _container = null!;
    [Content] private readonly Label _levelText = null!;
    [Content] private readonly Label _pointsText = null!;

    private FloatingTexts _texts = null!;
    private SignalBus _signalBus = null!;

    public void Init(FloatingTexts texts, SignalBus signalBus) => (_texts, _signalBus) = (texts, signalBus);

    protected override void Created()
    {
        _container.Active = false;
        _signalBus.Subscribe<MemoryGameUIContainerToggleSignal>(signal => _container.Active = signal.State, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIUpdateLevelSignal>(signal => _levelText.Text = $"Level: {signal.Level:00}", Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIUpdatePointsSignal>(signal => _pointsText.Text = $"Points: {(int)signal.Points:00}", Object.Lifetime);
        _signalBus.Subscribe<MemoryGameSpawnPointSignal>(signal => _texts.Show(signal.Text, _pointsText), Object.Lifetime);
    }
}
