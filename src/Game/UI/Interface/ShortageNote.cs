namespace Quenvell.UI;

/// <summary>Says for a while, beside a button that was pressed in vain, how much is missing, where that comes from and how long it takes.</summary>
public sealed class ShortageNote : SceneComponent
{
    private const double SecondsToRead = 5;
    private const int MostPlaces = 3;
    private const double SecondsOfLoad = 30;
    private const float Gap = 10;

    [Content] private readonly Widget _note = null!;
    [Content] private readonly ResourceIcon _icon = null!;
    [Content] private readonly Label _missing = null!;
    [Content] private readonly Label _places = null!;
    [Content] private readonly Label _time = null!;

    private ResourcesMediator _resources = null!;
    private OfflineMediator _income = null!;
    private PlayerStorageManager _storage = null!;
    private IEnumerable<IWaitingRewards> _rewards = [];
    private CivilizationManager _peoples = null!;
    private WindowsModel _windows = null!;
    private Stage _stage = null!;
    private SignalBus _signalBus = null!;
    private GameTime _gameTime = null!;
    private Widget? _button;
    private double _end;
    private double _owned;
    private int _windowsBelow;

    public void Init(
        ResourcesMediator resources, OfflineMediator income, PlayerStorageManager storage, IEnumerable<IWaitingRewards> rewards, CivilizationManager peoples,
        WindowsModel windows, Stage stage, SignalBus signalBus, GameTime time)
    {
        (_resources, _income, _storage, _rewards, _peoples) = (resources, income, storage, rewards, peoples);
        (_windows, _stage, _signalBus, _gameTime) = (windows, stage, signalBus, time);
    }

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
        var (resource, missing) = (signal.ResourceType, signal.Missing);
        (_button, _end) = (signal.Button, _gameTime.Elapsed + SecondsToRead);
        (_icon.Resource, _owned) = (resource, _resources.ReturnResourceValue(resource));
        _missing.Text = $"{ResourceTexts.NameOf(resource)}: {NumberUtils.ToShortScale(missing)} missing";
        (_places.Text, _time.Text) = _storage.PlayerStorage.GetValueOrDefault(resource) >= missing
            ? ("Take home what you carry", "That is enough")
            : TellOffer(resource, missing) ?? (TellPlaces(resource), TellTime(resource, missing));
        _places.Active = _places.Text.Length > 0;
        _windowsBelow = _windows.CountOpen();
        PlaceBeside(signal.Button.ScreenBox);
        _note.Active = true;
    }

    /// <summary>Once the player has bought something else, more is missing than it says.</summary>
    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        if (signal.ResourceType == _icon.Resource && signal.ResourceValue < _owned) _end = 0;
    }

    /// <summary>A people that pays more of it than one flight brings.</summary>
    private (string Places, string Time)? TellOffer(ResourceTypeEnum resource, double missing)
    {
        if (Shortages.CanCatch(resource) && missing <= _storage.PlayerStorageCapacity) return null;
        if (_peoples.FindOffer(resource) is not var (people, order)) return null;
        return ($"{people.Name} pay {NumberUtils.ToShortScale(order.RewardValue)} for {NumberUtils.ToShortScale(order.Value)} {ResourceTexts.NameOf(order.DeliveryResourceType)}",
            order.RewardValue >= missing ? "You have it: one delivery is enough" : "You have it: deliver it in space");
    }

    /// <summary>What waits nearby goes before where it usually comes from.</summary>
    private string TellPlaces(ResourceTypeEnum resource)
    {
        if (!Shortages.CanCatch(resource)
            && _rewards.Select(rewards => rewards.FindReward(resource)).FirstOrDefault(static found => found is not null) is { } waiting)
        {
            return waiting;
        }

        return _resources.GetResourceDetailsWindow(resource) is { Advice: { Length: > 0 } advice }
            ? advice
            : string.Join(", ", _resources.GetPlaces(resource).Take(MostPlaces));
    }

    /// <summary>Who can catch it himself is told how often he has to fly, unless waiting is faster.</summary>
    private string TellTime(ResourceTypeEnum resource, double missing)
    {
        var rate = _income.EvaluateOnlineNetGlobal().GetValueOrDefault(resource);
        if (rate == 0 && _resources.GetResourceDetailsWindow(resource) is { Pace: { Length: > 0 } pace }) return pace;
        var loads = Math.Ceiling(missing / _storage.PlayerStorageCapacity);
        if (!Shortages.CanCatch(resource) || missing < rate * loads * SecondsOfLoad) return Shortages.TellTime(missing, rate);
        return loads <= 1 ? "One load is enough" : $"That makes {NumberUtils.ToShortScale(loads)} full loads";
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
