namespace Quenvell.UI;

/// <summary>A note next to a button that the player can't afford. It says how much is missing, where to get it and how long that takes.</summary>
public sealed class ShortageNote : ButtonNote
{
    [Content] private readonly ResourceIcon _icon = null!;
    [Content] private readonly Label _missing = null!;
    [Content] private readonly Label _places = null!;
    [Content] private readonly Label _time = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly ShortageAdvice _advice = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private double _price;

    protected override double SecondsToRead => 5;

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<ShortageSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, Object.Lifetime);
        _signalBus.Subscribe<ResourceDetailsWindowSignal>(Hide, Object.Lifetime); // The details of the resource say the same, at the same place.
    }

    private void Show(ShortageSignal signal)
    {
        if (signal.Missing <= 0) return;
        _icon.Resource = signal.ResourceType;
        _price = _wallet.ReturnResourceValue(signal.ResourceType) + signal.Missing;
        Tell(signal.Missing);
        ShowBeside(signal.Button);
    }

    private void Tell(double missing)
    {
        _missing.Text = $"{ResourceTexts.Tell(_icon.Resource, missing)} missing";
        (_places.Text, _time.Text) = _advice.Tell(_icon.Resource, missing);
        _places.Active = _places.Text.Length > 0;
    }

    /// <summary>The balance may change while the player reads, for example because of cosmic strings.</summary>
    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        if (!IsShown || signal.ResourceType != _icon.Resource) return;
        if (signal.ResourceValue < _price) Tell(_price - signal.ResourceValue);
        else Hide();
    }
}
