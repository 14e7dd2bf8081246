namespace Quenvell.UI;

/// <summary>
/// A note next to a button that couldn't be used for a reason other than its price. It says the reason, and can have a button that takes the player to the
/// solution.
/// </summary>
public sealed class ReasonNote : ButtonNote
{
    private const double SecondsToDecide = 3;

    [Content] private readonly Label _reason = null!;
    [Content] private readonly Button _goButton = null!;

    private SignalBus _signalBus = null!;
    private Action? _way;

    protected override double SecondsToRead => Math.Max(2.5, 0.09 * _reason.Text.Length) + (_way is null ? 0 : SecondsToDecide);

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    protected override void Created()
    {
        _signalBus.Subscribe<RefusalSignal>(Show, Object.Lifetime);
        _goButton.Clicked += Go;
    }

    private void Show(RefusalSignal signal)
    {
        _reason.Text = signal.Reason;
        _way = signal.Way;
        _goButton.Active = _way is not null;
        ShowBeside(signal.Button);
    }

    private void Go()
    {
        Hide();
        _signalBus.Fire<CloseAllWindowsSignal>();
        _way?.Invoke();
    }
}
