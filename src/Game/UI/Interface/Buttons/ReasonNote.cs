namespace Quenvell.UI;

/// <summary>Says beside a button that was pressed in vain what it waits for, other than a price, and takes the player there if it can.</summary>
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
        (_reason.Text, _way) = (signal.Reason, signal.Way);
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
