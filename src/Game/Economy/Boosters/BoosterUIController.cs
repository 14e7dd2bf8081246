using static Corvamere.Utils.NumberUtils;

namespace Quenvell.UI;

/// <summary>
/// The button of a booster. It says what the booster does while the pointer rests on it. A second press uses the booster, which replaces a running one. The
/// button is visible while the player has such a booster, or while it runs.
/// </summary>
public sealed class BoosterUIController : WidgetComponent<Button>
{
    /// <summary>Enough to read the note, look at the world and come back.</summary>
    private const double SecondsToDecide = 15;

    [Content] private readonly TimerText _time = null!;
    [Content] private readonly Label _count = null!;
    [Content] private readonly Widget _note = null!;
    [Content] private readonly Label _effect = null!;
    [Content] private readonly Label _use = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly GlobalBoosters _boosters = null!;
    [Service] private readonly PlayerStorageManager _storage = null!;
    [Service] private readonly SignRoom _room = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly Styles _styles = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _gameTime = null!;

    private bool _isCapsuleOpened;
    private bool _isAsking;
    private double _noteEnd;
    private Vector2 _home;
    private Vector2 _aside;

    public ResourceTypeEnum BoostType { get; set; }

    /// <summary>Duration of the booster in seconds.</summary>
    public double BoostDuration { get; set; }

    private string Uid => BoostType.ToString();

    private bool IsRunning => _boosters.Running == Uid;

    /// <summary>Whether the next press uses the booster.</summary>
    private bool IsChosen => _gameTime.Elapsed < _noteEnd;

    /// <summary>Asks the player without a first press, so that the next press uses the booster.</summary>
    internal void Offer()
    {
        _use.Text = $"Race now: a full storage brings {TellFullLoad()}";
        _noteEnd = _gameTime.Elapsed + SecondsToDecide;
    }

    protected override void Created()
    {
        _effect.Text = $"×{GlobalBoosters.Factors[Uid]} on all you gather and make, for {TimeUtils.ToLength(BoostDuration)}";
        _time.Show(Uid, CompletedActionTypeEnum.Boost);
        _home = _note.Offset;
        _room.Add(_note, SignRank.Number);
        Widget.Clicked += OnPressed;
        _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, Object.Lifetime);
        _boosters.Watch(Refresh, Object.Lifetime);
        _signalBus.Subscribe<SchrodingerCapsuleSceneSignal>(OnCapsuleScene, Object.Lifetime);
        _signalBus.Subscribe<CloseAllWindowsSignal>(() => _noteEnd = 0, Object.Lifetime); // The player has chosen something else, such as another booster.
        Refresh();
    }

    protected override void Updated()
    {
        Dress();
        _note.Active = _count.Active && (Widget.IsHovered || (IsChosen && !IsAnotherHovered()));
        if (_note.Active) StandClear();
    }

    private string TellFullLoad() => ToShortScale(_storage.PlayerStorageCapacity * GlobalBoosters.Factors[Uid]);

    /// <summary>The notes of two boosters would overlap, so the one under the pointer comes first.</summary>
    private bool IsAnotherHovered()
    {
        var all = Object.Parent!.Children;
        for (var i = 0; i < all.Count; i++) if (all[i] is Widget { IsHovered: true }) return true;
        return false;
    }

    /// <summary>Moves the note away from the signpost, which may stand over the buttons next to this one.</summary>
    private void StandClear()
    {
        var scale = Canvas.ScaleFor(_stage.Screen);
        var size = _note.Area.Size * scale;
        var button = Widget.ScreenBox;
        _aside = _room.FindWay(new Box(button.Right - size.X, button.Y + _home.Y * scale, size.X, size.Y), SignRank.Number, _aside);
        _note.Offset = _home + _aside / scale;
    }

    private void OnPressed()
    {
        var isSecond = IsChosen;
        _signalBus.Fire<CloseAllWindowsSignal>(); // Any press outside a window closes all windows.
        if (IsRunning) return;
        _use.Text = _boosters.Running is { } running
            ? $"Press again to replace the ×{GlobalBoosters.Factors[running]}"
            : "Press again to use it";
        _noteEnd = isSecond ? 0 : _gameTime.Elapsed + SecondsToDecide;
        if (isSecond && _boosters.TryStart(BoostType, BoostDuration))
            _signalBus.PlaySound(AudioClipTypeEnum.BoosterUp);
    }

    /// <summary>After the first press the button itself asks, since the player looks there.</summary>
    private void Dress()
    {
        if (_isAsking == IsChosen) return;
        _isAsking = IsChosen;
        Refresh();
    }

    private void Refresh()
    {
        var owned = _wallet.ReturnResourceValue(BoostType);
        var isRunning = IsRunning;
        if (!_isAsking) _use.Text = "Press twice to use it";
        _count.Text = _isAsking ? "Use it?" : $"{ToShortScale(owned)} left";
        _time.Object.Active = isRunning;
        _count.Active = !isRunning;
        _styles.Apply(_count, _isAsking ? "hud.booster.ask" : "hud.booster.count");
        _styles.Apply(Object, isRunning ? "hud.booster.running" : _isAsking ? "hud.booster.asking" : "hud.booster");
        Object.Active = (owned > 0 || isRunning) && !_isCapsuleOpened;
    }

    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        if (signal.ResourceType == BoostType) Refresh();
    }

    private void OnCapsuleScene(SchrodingerCapsuleSceneSignal signal)
    {
        _isCapsuleOpened = signal.State;
        Refresh();
    }
}
