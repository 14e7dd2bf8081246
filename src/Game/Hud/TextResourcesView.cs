namespace Quenvell.UI;

/// <summary>A balance, counted up and down to what the wallet holds. A press leads to the shop where the resource is sold.</summary>
public sealed class TextResourcesView : SceneComponent
{
    private const double Seconds = 1;

    // Until what flies to the balance is there. It counts what arrives.
    private const double GainDelay = 0.6;

    [Content] private readonly ResourceIcon _icon = null!;
    [Content] private readonly Label _resourceText = null!;

    private ResourcesMediator _resourcesMediator = null!;
    private HudBalances _balances = null!;
    private FloatingTexts _floatingTexts = null!;
    private WindowsModel _windows = null!;
    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;
    private Tween? _counting;
    private double _balance;
    private double _shown;

    public ResourceTypeEnum Resource { get; set; }

    public void Init(ResourcesMediator resourcesMediator, HudBalances balances, FloatingTexts floatingTexts, WindowsModel windows, SignalBus signalBus, Tweens tweens)
    {
        (_resourcesMediator, _balances, _floatingTexts) = (resourcesMediator, balances, floatingTexts);
        (_windows, _signalBus, _tweens) = (windows, signalBus, tweens);
    }

    protected override void Created()
    {
        _icon.Resource = Resource;
        _balances.Add(Resource, (Widget)Object);
        Show(_balance = _resourcesMediator.ReturnResourceValue(Resource));
        ((Button)Object).Clicked += () => _signalBus.Fire(new ShowResourceInShopWindowSignal { ResourceType = Resource });
        _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, Object.Lifetime);
    }

    protected override void Started() => ((Button)Object).CatchesPointer = _windows.GetWindow(WindowTypeEnum.ShopWindow) is not null;

    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        if (signal.ResourceType != Resource) return;
        var gain = signal.ResourceValue - _balance;
        if (gain >= 1) _floatingTexts.Show("+" + NumberUtils.ToShortScale(gain), (Widget)Object, GainDelay);
        _balance = signal.ResourceValue;
        var (from, to) = (_shown, _balance);
        var delay = gain > 0 && _counting is not { IsRunning: true } ? GainDelay : 0;
        _counting?.Stop();
        // Single precision would miss the last digits of a large balance, so the end is shown as it is.
        _counting = _tweens.Value(0, 1, Seconds, part => Show(part >= 1 ? to : Math.Floor(double.Lerp(from, to, part))), Object.Lifetime)
            .After(delay);
    }

    private void Show(double balance)
    {
        if (balance == _shown && _resourceText.Text.Length > 0) return;
        _shown = balance;
        _resourceText.Text = NumberUtils.ToShortScale(balance);
    }
}
