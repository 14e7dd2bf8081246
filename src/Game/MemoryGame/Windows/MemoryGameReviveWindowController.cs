/*
 * Open stores the run, and Enabled then resets the countdown and shows the price, which would be 0
 * without a run. Updated closes the window when the time is up. A purchase and a plain closing
 * both go through End, which sends the next game state once for each stored run.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>Offers a revive for a few seconds. The price rises with each revive in a run.</summary>
public sealed class MemoryGameReviveWindowController : SceneComponent, IOpenedBy<MemoryGameOpenReviveWindowSignal>
{
    [Content] private readonly Button _closeButton = null!;
    [Content] private readonly PriceButton _resourceButton = null!;
    [Content] private readonly RingGauge _barProgress = null!;

    [Service] private readonly MemoryGameSo _settings = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private MemoryGameStateModel? _run;
    private float _elapsedTime;

    public ResourceTypeEnum Resource { get; set; } = ResourceTypeEnum.Tachyon;

    public float SecondsToClose { get; set; } = 4;

    /// <summary>
    /// The run's MaximumRevives counts down what is left. With 3 in the settings, the price is one
    /// ReviveCost while 3 are left, two at 2 and three at 1.
    /// </summary>
    private int Price => _run is null ? 0 : (_settings.MaximumRevives - _run.MaximumRevives + 1) * _settings.ReviveCost;

    public void Open(MemoryGameOpenReviveWindowSignal signal) => _run = signal.Model;

    protected override void Created()
    {
        _closeButton.Clicked += Close;
        _resourceButton.Clicked += Revive;
    }

    protected override void Enabled()
    {
        _elapsedTime = 0;
        _resourceButton.Show(Resource, Price);
        _barProgress.Value = 1;
    }

    protected override void Updated()
    {
        _elapsedTime += _time.Delta;
        // The ring runs from full to empty: after 1 of 4 seconds it stands at 0.75.
        _barProgress.Value = 1 - _elapsedTime / SecondsToClose;
        if (_elapsedTime >= SecondsToClose) Close();
    }

    /// <summary>Ends the run if the window closes without a purchase.</summary>
    protected override void Disabled() => End(MemoryGameStateEnum.Loss);

    private void Close() => _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.MemoryGameReviveWindow));

    private void Revive()
    {
        if (_run is null || !_wallet.TryPay(Resource, Price)) return;
        // Lowered only after the payment, because Price is calculated from it.
        _run.MaximumRevives--;
        // Has to come before Close: once the run is cleared here, Disabled finds none and sends no
        // loss.
        End(MemoryGameStateEnum.CreateSequence);
        Close();
    }

    private void End(MemoryGameStateEnum next)
    {
        if (_run is null) return;
        // Cleared before the signal is fired, so that a second call does nothing.
        _run = null;
        _signalBus.Fire(new MemoryGameChangeStateSignal { MemoryGameState = next });
    }
}
