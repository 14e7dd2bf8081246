namespace Quenvell.UI;

/// <summary>What the player has just achieved, in gold, for a moment. Of several at once only the last is shown.</summary>
public abstract class GoldenMoment : SceneComponent
{
    /// <summary>What leads to it mostly has a flare of its own.</summary>
    private const double SecondsToCelebration = 1.1;

    /// <summary>Who has seen it for so long has read it.</summary>
    private const double SecondsToRead = 1;

    [Content] private readonly Widget _banner = null!;

    private TutorialManager _tutorials = null!;
    private PlayerFreedom _freedom = null!;
    private HighlightModel _highlight = null!;
    private GameInputModel _input = null!;
    private Limelight _limelight = null!;
    private WindowsModel _windows = null!;
    private PlacedLabels _labels = null!;
    private SignRoom _room = null!;
    private GoldenBanners _banners = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;
    private GameTime _time = null!;
    private Lifetime _moment = new();
    private Lifetime? _place;
    private Vector2 _home;
    private double _shownAt;

    public void Init(
        TutorialManager tutorials, PlayerFreedom freedom, HighlightModel highlight, GameInputModel input, Limelight limelight, WindowsModel windows,
        PlacedLabels labels, SignRoom room, GoldenBanners banners, SignalBus signalBus, Waits waits, GameTime time)
    {
        (_tutorials, _freedom, _highlight, _input, _limelight, _windows) = (tutorials, freedom, highlight, input, limelight, windows);
        (_labels, _room, _banners, _signalBus, _waits, _time) = (labels, room, banners, signalBus, waits, time);
    }

    /// <summary>It is worth seeing also in a lesson, while that only speaks or lets the player do something, or else after it.</summary>
    protected virtual bool IsLasting => false;

    /// <summary>The player has left what it tells of.</summary>
    protected virtual bool IsOutOfSight => false;

    /// <summary>How long it stays.</summary>
    protected virtual float SecondsToSee => GoldenBanners.SecondsToSee;

    protected override void Created()
    {
        _home = _banner.Offset;
        _labels.AddHeadline(_banner);
    }

    /// <summary>Something lies over its place, or a lesson points elsewhere.</summary>
    private bool IsCovered => _windows.AreAnyOpen || _highlight.IsOn;

    /// <summary>What comes over it sends it away, and it comes again unless it was read.</summary>
    protected override void Updated()
    {
        if (IsOutOfSight) _moment.End();
        if (_place is { Ended: false } && _tutorials.IsTutorialStarted) (IsLasting ? _place : _moment).End(); // It was not kept waiting.
        if (!_banner.Active || !IsCovered) return;
        if (_time.Elapsed - _shownAt < SecondsToRead) Celebrate();
        else _moment.End();
    }

    /// <summary>One that still waits is shown when the HUD is back.</summary>
    protected override void Disabled()
    {
        if (_banner.Active) _moment.End();
    }

    /// <summary>As soon as the player has eyes for it.</summary>
    protected void Celebrate()
    {
        _moment.End();
        _moment = Object.Lifetime.Part();
        _waits.Start(() => Play(_moment));
    }

    /// <summary>The same before all that waits for the windows to close, such as the next lesson.</summary>
    protected void CelebrateFirst()
    {
        Celebrate();
        _limelight.Queue(_place = _moment.Part());
    }

    /// <summary>Writes what he reads.</summary>
    protected abstract void Write();

    private async Task Play(Lifetime moment)
    {
        await _waits.Seconds(SecondsToCelebration, moment);
        await _waits.Until(CanShow, moment);
        _place?.End();
        _limelight.Take(moment);
        Write();
        await _waits.NextTick(moment); // What a window has hidden of the HUD is only back by then.
        StandClear();
        _shownAt = _time.Elapsed;
        _signalBus.Fire(new PlayerVFXSignal { Type = PlayerVFXTypeEnum.RewardBurst });
        await _banners.Show(_banner, moment, UITypeEnum.ExpBar, SecondsToSee);
    }

    /// <summary>Beside the player, who is part of what he sees, and beside what he can press there.</summary>
    private void StandClear()
    {
        (_banner.Active, _banner.Scale, _banner.Offset) = (true, Vector3.One, _home);
        _banner.RebuildNow();
        var letters = _banner.Children.OfType<Panel>().Select(static panel => panel.ScreenBox).Aggregate(static (all, box) => all.With(box));
        _banner.Offset += _room.FindWay(letters, SignRank.Headline) / Canvas.ScaleFor(_banner.Canvas!.ScreenBox.Size);
    }

    /// <summary>Others have their own things to show.</summary>
    private bool CanShow() =>
        Object.ActiveInTree && _freedom.SeesWorld && !IsCovered && (!_tutorials.IsTutorialStarted || (IsLasting && !_input.IsBlocked))
        && (_place is { Ended: false } place ? _limelight.IsTurnOf(place) : _limelight.IsFree);
}
