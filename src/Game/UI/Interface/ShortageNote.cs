namespace Quenvell.UI;

/// <summary>Says for a while, beside a button that was pressed in vain, how much is missing, where that comes from and how long it takes.</summary>
public sealed class ShortageNote : SceneComponent
{
    private const double SecondsToRead = 5;
    private const float Gap = 10;

    [Content] private readonly Widget _note = null!;
    [Content] private readonly ResourceIcon _icon = null!;
    [Content] private readonly Label _missing = null!;
    [Content] private readonly Label _places = null!;
    [Content] private readonly Label _time = null!;

    private ResourcesMediator _resources = null!;
    private ShortageAdvice _advice = null!;
    private WindowsModel _windows = null!;
    private Stage _stage = null!;
    private SignalBus _signalBus = null!;
    private GameTime _gameTime = null!;
    private Widget? _button;
    private double _end;
    private double _price;
    private int _windowsBelow;

    public void Init(ResourcesMediator resources, ShortageAdvice advice, WindowsModel windows, Stage stage, SignalBus signalBus, GameTime time) =>
        (_resources, _advice, _windows, _stage, _signalBus, _gameTime) = (resources, advice, windows, stage, signalBus, time);

    protected override void Created()
    {
        _signalBus.Subscribe<ShortageSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, Object.Lifetime);
        _signalBus.Subscribe<ResourceDetailsWindowSignal>(() => _end = 0, Object.Lifetime); // They tell all that it does, in the same place.
    }

    /// <summary>Its button may be gone with a window, or below one.</summary>
    protected override void Updated()
    {
        if (_button is null || (_gameTime.Elapsed < _end && _button.ActiveInTree && _windows.CountOpen() <= _windowsBelow)) return;
        (_button, _note.Active) = (null, false);
    }

    private void Show(ShortageSignal signal)
    {
        (_button, _end) = (signal.Button, _gameTime.Elapsed + SecondsToRead);
        (_icon.Resource, _price) = (signal.ResourceType, _resources.ReturnResourceValue(signal.ResourceType) + signal.Missing);
        Tell(signal.Missing);
        _windowsBelow = _windows.CountOpen();
        PlaceBeside(signal.Button.ScreenBox);
        _note.Active = true;
    }

    private void Tell(double missing)
    {
        _missing.Text = $"{ResourceTexts.NameOf(_icon.Resource)}: {NumberUtils.ToShortScale(missing)} missing";
        (_places.Text, _time.Text) = _advice.Tell(_icon.Resource, missing);
        _places.Active = _places.Text.Length > 0;
    }

    /// <summary>While he reads, cosmic strings bring and take some.</summary>
    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        if (_button is null || signal.ResourceType != _icon.Resource) return;
        if (signal.ResourceValue < _price) Tell(_price - signal.ResourceValue);
        else _end = 0;
    }

    /// <summary>Below it, since prices mostly stand above, or there where it has no room below.</summary>
    private void PlaceBeside(Box button)
    {
        var scale = Canvas.ScaleFor(_stage.Screen);
        var (screen, below) = (_stage.Screen / scale, button.Bottom / scale + Gap);
        var left = Math.Clamp(button.Centre.X / scale - _note.Width / 2, Gap, Math.Max(Gap, screen.X - _note.Width - Gap));
        _note.Offset = new Vector2(left, below + _note.Height + Gap <= screen.Y ? below : button.Y / scale - _note.Height - Gap);
    }
}
