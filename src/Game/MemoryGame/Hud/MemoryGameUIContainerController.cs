/*
 * Turns four signals into changes of the labels around the floor. The container stays hidden until
 * a toggle signal shows it, and all subscriptions end with the object's lifetime.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the level of a run and its full points, as the summary does later, and each bonus beside them.</summary>
public sealed class MemoryGameUIContainerController : SceneComponent
{
    [Content] private readonly Widget _container = null!;
    [Content] private readonly Label _levelText = null!;
    [Content] private readonly Label _pointsText = null!;

    [Service] private readonly FloatingTexts _texts = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _container.Active = false;
        _signalBus.Subscribe<MemoryGameUIContainerToggleSignal>(signal => _container.Active = signal.State, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIUpdateLevelSignal>(signal => _levelText.Text = $"Level: {signal.Level:00}", Object.Lifetime);
        // Rounding to two places comes before the cast, which cuts off the rest: 2.999 becomes
        // 3.00 and shows 03, while 2.99 stays and shows 02.
        _signalBus.Subscribe<MemoryGameUIUpdatePointsSignal>(signal => _pointsText.Text = $"Points: {(int)Math.Round(signal.Points, 2):00}", Object.Lifetime);
        _signalBus.Subscribe<MemoryGameSpawnPointSignal>(signal => _texts.Show(signal.Text, _pointsText), Object.Lifetime);
    }
}
