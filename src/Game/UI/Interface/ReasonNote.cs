namespace Quenvell.UI;

/// <summary>Says beside a button that was pressed in vain what it waits for, other than a price.</summary>
public sealed class ReasonNote : ButtonNote
{
    [Content] private readonly Label _reason = null!;

    private SignalBus _signalBus = null!;

    protected override double SecondsToRead => Math.Max(2.5, 0.09 * _reason.Text.Length);

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    protected override void Created() => _signalBus.Subscribe<RefusalSignal>(Show, Object.Lifetime);

    private void Show(RefusalSignal signal)
    {
        _reason.Text = signal.Reason;
        ShowBeside(signal.Button);
    }
}
